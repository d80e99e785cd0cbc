import type { Schema } from '@/database/schema';

/** What happens to a stored record: "all" writes each given field, "modified" only what differs. */
export type UpdateMode = 'all' | 'modified';

/** Inserts a record, or with a mode writes the columns onto one with the same primary key. */
export function composeSaveStatement(
  { name, primaryKey }: Schema,
  columns: readonly string[],
  mode: UpdateMode | undefined,
): string {
  const quoted = columns.map((column) => `"${column}"`);
  const insert = `INSERT INTO "${name}" (${quoted.join(', ')})
    VALUES (${columns.map(() => '?').join(', ')})`;
  if (!mode) return insert;

  const changing = quoted.filter((column) => column !== `"${primaryKey}"`);
  if (changing.length === 0) return `${insert} ON CONFLICT DO NOTHING`;
  const changes = changing.map((column) => `${column} = excluded.${column}`).join(', ');
  const update = `${insert} ON CONFLICT DO UPDATE SET ${changes}`;
  if (mode === 'all') return update;
  const differences = changing.map((column) => `"${name}".${column} IS NOT excluded.${column}`);
  return `${update} WHERE ${differences.join(' OR ')}`;
}
