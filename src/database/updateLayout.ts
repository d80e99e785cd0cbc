import { alphabetical } from '@/database/alphabetical';
import { columnDefinition } from '@/database/fields';
import type { Schema } from '@/database/schema';
import { Sql } from '@/database/sql';
import { sortKeyColumn } from '@/database/Table';
import type { SqliteConnection } from '@/platform/storage/sqliteConnection';

/**
 * Brings the tables of an older version, or of a new database, to today's layout: types and fields
 * are added or dropped, everything else stays as it was stored.
 */
export function updateLayout(connection: SqliteConnection, schemas: readonly Schema[]): void {
  const stored = connection
    .select("SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'")
    .map(([name]) => name as string);

  for (const name of stored) {
    if (!schemas.some((schema) => schema.name === name)) connection.run(`DROP TABLE "${name}"`);
  }
  for (const schema of schemas) {
    const isStored = stored.includes(schema.name);
    if (isStored) connection.run(`ALTER TABLE "${schema.name}" RENAME TO outdated`);
    createTable(connection, schema);
    if (isStored) moveRecords(connection, schema);
    createIndexes(connection, schema);
  }
}

function createTable(connection: SqliteConnection, schema: Schema): void {
  const columns = Object.entries(schema.properties).map(([name, field]) => {
    const key = name === schema.primaryKey ? ' PRIMARY KEY' : '';
    return `"${name}" ${columnDefinition(field)}${key}`;
  });
  const sortKeys = (schema.sortedBy ?? []).map((name) => `"${sortKeyColumn(name)}" TEXT`);
  connection.run(`CREATE TABLE "${schema.name}" (${[...columns, ...sortKeys].join(', ')})`);
}

function moveRecords(connection: SqliteConnection, { name, sortedBy = [] }: Schema): void {
  const kept = connection
    .select(
      `SELECT name, type FROM pragma_table_info('outdated')
        INTERSECT SELECT name, type FROM pragma_table_info('${name}')`,
    )
    .map(([column]) => `"${column}"`)
    .join(', ');
  // "OR REPLACE" gives a field that has become required its initial value where it held null.
  connection.run(
    `INSERT OR REPLACE INTO "${name}" (${kept}) SELECT ${kept} FROM outdated ORDER BY rowid`,
  );
  connection.run('DROP TABLE outdated');
  for (const field of sortedBy) {
    const key = alphabetical(new Sql(`"${field}"`)).text;
    connection.run(`UPDATE "${name}" SET "${sortKeyColumn(field)}" = ${key}`);
  }
}

function createIndexes(connection: SqliteConnection, schema: Schema): void {
  for (const column of indexedColumns(schema)) {
    connection.run(`CREATE INDEX "${schema.name}.${column}" ON "${schema.name}" ("${column}")`);
  }
}

const indexedColumns = ({ indexed = [], sortedBy = [] }: Schema) => [
  ...indexed,
  ...sortedBy.map(sortKeyColumn),
];

export const indexNames = (schema: Schema): string[] =>
  indexedColumns(schema).map((column) => `${schema.name}.${column}`);
