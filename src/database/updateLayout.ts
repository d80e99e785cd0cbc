import type { Table } from '@/database/Table';
import type { SqliteConnection } from '@/platform/sqliteConnection';

/**
 * Brings the tables of an older version, or of a new database, to today's layout: types and fields
 * are added or dropped, everything else stays as it was stored.
 */
export function updateLayout(connection: SqliteConnection, tables: readonly Table[]): void {
  const stored = connection
    .select("SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'")
    .map(([name]) => name as string);
  const current = tables.map((table) => table.schema.name);
  stored
    .filter((name) => !current.includes(name))
    .forEach((name) => connection.run(`DROP TABLE "${name}"`));

  for (const table of tables) {
    const { name } = table.schema;
    if (stored.includes(name)) {
      connection.run(`ALTER TABLE "${name}" RENAME TO outdated`);
      connection.run(table.createStatement);
      copyRecords(connection, name);
      connection.run('DROP TABLE outdated');
    } else {
      connection.run(table.createStatement);
    }
    table.indexStatements.forEach((statement) => connection.run(statement));
  }
}

function copyRecords(connection: SqliteConnection, name: string): void {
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
}
