import { File } from 'expo-file-system';
import {
  defaultDatabaseDirectory,
  openDatabaseSync,
  type SQLiteDatabase,
  type SQLiteStatement,
} from 'expo-sqlite';

import type { ReadRow, SqliteConnection, SqlValue } from '@/platform/storage/sqliteConnection';

const FILE_NAME = 'default.db';

/**
 * Kept even if the store fails to open, because Android closes a database that is garbage-
 * collected.
 */
let database: SQLiteDatabase | undefined;

export async function openSqlite(): Promise<SqliteConnection> {
  // A shared connection may already be closed by an earlier start of the module in this process:
  // https://github.com/expo/expo/issues/48999
  const opened = (database ??= openDatabaseSync(FILE_NAME, { useNewConnection: true }));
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

/**
 * Renames the database file, so that the next `openSqlite` begins a new one. Does nothing if a file
 * has the new name already.
 */
export async function putSqliteAside(name: string): Promise<void> {
  if (getFile(name).exists) return;
  const damaged = database;
  database = undefined;
  // An open connection would go on with the renamed file and keep SQLite's journals in use.
  damaged?.closeSync();

  // The database itself comes last: its new name tells the next call that nothing is left to do.
  for (const ending of ['-journal', '-shm', '-wal', '']) {
    const file = getFile(FILE_NAME + ending);
    // On Android 7 `rename` would copy the file, which takes space and can be cut off.
    if (file.exists) await file.move(getFile(name + ending));
  }
}

const getFile = (name: string) => new File(`file://${defaultDatabaseDirectory}/${name}`);

/** Lends a file that `putSqliteAside` has renamed, to read what can still be read in it. */
export async function readDamagedSqlite<Result>(
  name: string,
  read: (readRow: ReadRow) => Result,
): Promise<Result> {
  const damaged = openDatabaseSync(name, { useNewConnection: true });
  try {
    return read((query) => damaged.getFirstSync(query));
  } finally {
    damaged.closeSync();
  }
}
