import initSqlJs, { type Statement } from 'sql.js/dist/sql-wasm-inline.js';

import { openDatabaseFile } from '@/platform/storage/databaseFile';
import { beforeDatabaseWrite } from '@/platform/storage/databaseWriteGuard';
import type { ReadRow, SqliteConnection, SqlValue } from '@/platform/storage/sqliteConnection';

/**
 * How long no transaction must come before the file is written: shorter than a pause between taps.
 */
const QUIET_TIME_MS = 200;

export async function openSqlite(): Promise<SqliteConnection> {
  const [{ Database }, file] = await Promise.all([initSqlJs(), openDatabaseFile()]);
  const database = new Database(file?.content);
  // The database lives in memory, so a journal in a file would only cost time.
  const keepJournalInMemory = () => database.run('PRAGMA journal_mode = MEMORY');
  keepJournalInMemory();

  const prepared = new Map<string, Statement>();
  const prepare = (text: string) => {
    let statement = prepared.get(text);
    if (!statement) {
      statement = database.prepare(text);
      prepared.set(text, statement);
    }
    return statement;
  };

  let pendingSave: ReturnType<typeof setTimeout> | undefined;
  const save = () => {
    if (!pendingSave) return;
    clearTimeout(pendingSave);
    pendingSave = undefined;
    // An export reopens the database, which ends all of its statements.
    prepared.clear();
    file?.write(database.export());
    keepJournalInMemory();
  };
  file?.onPageHidden(save);

  return {
    run(statement, values = []) {
      if (statement === 'COMMIT') beforeDatabaseWrite();
      prepare(statement).run([...values]);
      return database.getRowsModified();
    },
    select(query, values = []) {
      const statement = prepare(query);
      const rows: SqlValue[][] = [];
      statement.bind([...values]);
      while (statement.step()) rows.push(statement.get() as SqlValue[]);
      statement.reset();
      return rows;
    },
    persist() {
      if (!file) return;
      clearTimeout(pendingSave);
      pendingSave = setTimeout(save, QUIET_TIME_MS);
    },
  };
}

/**
 * Renames the database file, so that the next `openSqlite` begins a new one. Does nothing if a file
 * has the new name already.
 */
export async function putSqliteAside(name: string): Promise<void> {
  const file = await openDatabaseFile();
  await file?.putAside(name);
}

/** Lends a file that `putSqliteAside` has renamed, to read what can still be read in it. */
export async function readDamagedSqlite<Result>(
  name: string,
  read: (readRow: ReadRow) => Result,
): Promise<Result> {
  const [{ Database }, file] = await Promise.all([initSqlJs(), openDatabaseFile(name)]);
  const damaged = new Database(file?.content);
  try {
    return read((query) => {
      const statement = damaged.prepare(query);
      try {
        return statement.step() ? (statement.getAsObject() as Record<string, SqlValue>) : null;
      } finally {
        statement.free();
      }
    });
  } finally {
    damaged.close();
  }
}
