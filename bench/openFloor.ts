import initSqlJs from 'sql.js/dist/sql-wasm-inline.js';

/** The floor for the store: a hand-written table in the same database, key column first. */
export async function openFloor(columns: string[], indexed: string[]) {
  const { Database } = await initSqlJs();
  const database = new Database();
  database.run('PRAGMA journal_mode = MEMORY');
  const [key, ...others] = columns;
  database.run(`CREATE TABLE shops (${[`${key} INTEGER PRIMARY KEY`, ...others].join(', ')})`);
  for (const column of indexed) {
    database.run(`CREATE INDEX by_${column} ON shops (${column})`);
  }
  const insert = database.prepare(`INSERT INTO shops VALUES (${columns.map(() => '?').join()})`);
  return { database, insert };
}
