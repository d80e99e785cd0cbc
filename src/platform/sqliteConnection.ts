export type SqlValue = string | number | null;

/** An open SQLite database; every call runs to its end at once. */
export interface SqliteConnection {
  /** Runs one statement and answers how many rows it changed. */
  run(statement: string, values?: readonly SqlValue[]): number;
  /** The rows that a query finds, each with its values in the order of the query's columns. */
  select(query: string, values?: readonly SqlValue[]): SqlValue[][];
  /** To be called after each commit: a database that lives in memory is then written to the device. */
  persist(): void;
}
