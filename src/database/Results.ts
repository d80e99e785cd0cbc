import { alphabetical } from '@/database/alphabetical';
import { scalarOf } from '@/database/fields';
import { parseFilter } from '@/database/filter/parseFilter';
import { ownField } from '@/database/ownField';
import { joinSql, Sql, sql } from '@/database/sql';
import { sortKeyColumn, Table } from '@/database/Table';
import type { SqliteConnection } from '@/platform/storage/sqliteConnection';

/** A field's name, and whether its greatest value comes first. */
export type SortDescriptor = readonly [field: string, descending: boolean];

/** The matching records of one type. Each call reads them anew and gives plain copies. */
export class Results<Item> implements Iterable<Item> {
  constructor(
    private readonly connection: SqliteConnection,
    private readonly table: Table,
    private readonly condition = new Sql('TRUE'),
    private readonly order: readonly Sql[] = [new Sql('t.rowid')],
  ) {}

  filtered(filter: string, ...values: unknown[]): Results<Item> {
    const { condition, clauses } = parseFilter(this.table.schema, filter, values);
    let results = this.where(condition);
    for (const clause of clauses) {
      if (clause.kind === 'LIMIT') results = results.limited(clause.count);
      else if (clause.kind === 'SORT') results = results.sorted(clause.fields);
      else results = results.distinct(clause.fields);
    }
    return results;
  }

  /** Texts are sorted as people do: without regard to case and accents. */
  sorted(by: string | readonly SortDescriptor[], descending = false): Results<Item> {
    const descriptors = typeof by === 'string' ? [[by, descending] as const] : by;
    const order = descriptors.map(([name, isDescending]) => {
      const key = this.sortKey(name);
      return isDescending ? sql`${key} DESC` : key;
    });
    return new Results(this.connection, this.table, this.condition, [...order, ...this.order]);
  }

  /** The same records with these fields only: a long list is read several times faster. */
  only<Name extends keyof Item & string>(...fields: Name[]): Results<Pick<Item, Name>> {
    const table = new Table(this.table.schema, fields);
    return new Results(this.connection, table, this.condition, this.order);
  }

  get length(): number {
    const [[count]] = this.select(sql`SELECT count(*) FROM ${this.matching}`);
    return count as number;
  }

  at(index: number): Item | undefined {
    return this.slice(index, index + 1)[0];
  }

  /** Reads only the records from `start` up to, but without, `end`. */
  slice(start = 0, end?: number): Item[] {
    const count = end === undefined ? -1 : Math.max(end - start, 0);
    const rows = this.select(
      sql`SELECT ${this.table.selection} FROM ${this.matching} ${this.ordering}
        LIMIT ${count} OFFSET ${start}`,
    );
    return rows.map((row) => this.table.read(row) as Item);
  }

  map<Result>(convert: (item: Item, index: number) => Result): Result[] {
    return this.slice().map(convert);
  }

  filter(accepts: (item: Item) => boolean): Item[] {
    return this.slice().filter(accepts);
  }

  [Symbol.iterator](): Iterator<Item> {
    return this.slice()[Symbol.iterator]();
  }

  toJSON(): Item[] {
    return this.slice();
  }

  private sortKey(name: string): Sql {
    const { schema } = this.table;
    const { field, column } = ownField(schema, name);
    if (schema.sortedBy?.includes(name)) return new Sql(`t."${sortKeyColumn(name)}"`);
    return scalarOf(field) === 'text' ? alphabetical(column) : column;
  }

  private get matching(): Sql {
    return sql`${this.table.source} WHERE ${this.condition}`;
  }

  private get ordering(): Sql {
    return sql`ORDER BY ${joinSql(this.order, ', ')}`;
  }

  private where(condition: Sql): Results<Item> {
    return new Results(
      this.connection,
      this.table,
      sql`${this.condition} AND ${condition}`,
      this.order,
    );
  }

  /** Keeps the first record of each value that the fields have. */
  private distinct(fields: readonly SortDescriptor[]): Results<Item> {
    const columns = fields.map(([name]) => ownField(this.table.schema, name).column);
    if (this.order.length === 1) {
      // In stored order, the first record is the one with the lowest rowid, found without sorting.
      return this.where(
        sql`t.rowid IN (SELECT min(t.rowid) FROM ${this.matching} GROUP BY ${joinSql(columns, ', ')})`,
      );
    }
    return this.where(sql`t.rowid IN (
      SELECT id FROM (
        SELECT t.rowid AS id,
          row_number() OVER (PARTITION BY ${joinSql(columns, ', ')} ${this.ordering}) AS place
        FROM ${this.matching}
      ) WHERE place = 1
    )`);
  }

  private limited(count: number): Results<Item> {
    return this.where(
      sql`t.rowid IN (SELECT t.rowid FROM ${this.matching} ${this.ordering} LIMIT ${count})`,
    );
  }

  private select({ text, values }: Sql) {
    return this.connection.select(text, values);
  }
}
