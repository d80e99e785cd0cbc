import { openDatabaseSync, type SQLiteStatement } from 'expo-sqlite';

import type { SqliteConnection, SqlValue } from '@/platform/sqliteConnection';

export async function openSqlite(): Promise<SqliteConnection> {
  const database = openDatabaseSync('default.db');
  database.execSync('PRAGMA journal_mode = WAL');

  const prepared = new Map<string, SQLiteStatement>();
  const execute = (text: string, values: readonly SqlValue[] = []) => {
    let statement = prepared.get(text);
    if (!statement) {
      statement = database.prepareSync(text);
      prepared.set(text, statement);
    }
    return statement.executeForRawResultSync<Record<string, SqlValue>>([...values]);
  };

  return {
    run: (statement, values) => execute(statement, values).changes,
    select: (query, values) => execute(query, values).getAllSync(),
    persist: () => undefined,
  };
}
