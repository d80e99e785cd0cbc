import { openDatabaseSync, type SQLiteDatabase, type SQLiteStatement } from 'expo-sqlite';

import type { SqliteConnection, SqlValue } from '@/platform/storage/sqliteConnection';

/**
 * Kept even if the store fails to open, because Android closes a database that is garbage-
 * collected.
 */
let database: SQLiteDatabase | undefined;

export async function openSqlite(): Promise<SqliteConnection> {
  // A shared connection may already be closed by an earlier start of the module in this process:
  // https://github.com/expo/expo/issues/48999
  const opened = (database ??= openDatabaseSync('default.db', { useNewConnection: true }));
  // Without "fullfsync" an iPhone that loses its power may lose the last transactions too.
  opened.execSync('PRAGMA journal_mode = WAL; PRAGMA fullfsync = ON');

  const prepared = new Map<string, SQLiteStatement>();
  const execute = (text: string, values: readonly SqlValue[] = []) => {
    let statement = prepared.get(text);
    if (!statement) {
      statement = opened.prepareSync(text);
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
