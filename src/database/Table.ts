import { alphabetical } from '@/database/alphabetical';
import { columnDefinition, fromStored, isList, type Stored, toStored } from '@/database/fields';
import type { Field, Schema } from '@/database/schema';
import { joinSql, Sql, sql } from '@/database/sql';
import type { SqlValue } from '@/platform/sqliteConnection';

interface Column {
  name: string;
  field: Field;
  /** Names the field in errors. */
  place: string;
}

/** The fields given for a record, in their stored form. */
interface GivenFields {
  names: string[];
  values: SqlValue[];
  /** The first required field that was not given. */
  missing?: string;
}

const quoted = (name: string) => new Sql(`"${name}"`);
const listOf = (names: string[]) => joinSql(names.map(quoted), ', ');

/** How the records of one type lie in SQLite: a column a field, lists as JSON. */
export class Table {
  readonly name: Sql;
  private readonly columns: Column[];
  private readonly saveStatements = new Map<string, string>();

  constructor(readonly schema: Schema) {
    this.name = quoted(schema.name);
    this.columns = Object.entries(schema.properties).map(([name, field]) => ({
      name,
      field,
      place: `${schema.name}.${name}`,
    }));
  }

  get createStatement(): string {
    const columns = this.columns.map(({ name, field }) => {
      const key = name === this.schema.primaryKey ? ' PRIMARY KEY' : '';
      return `"${name}" ${columnDefinition(field)}${key}`;
    });
    return `CREATE TABLE "${this.schema.name}" (${columns.join(', ')})`;
  }

  get indexStatements(): string[] {
    const { name, indexed = [], sortedBy = [] } = this.schema;
    const keys = [
      ...indexed.map((field) => [field, `"${field}"`]),
      ...sortedBy.map((field) => [`${field} A-Z`, alphabetical(quoted(field)).text]),
    ];
    return keys.map(([label, key]) => `CREATE INDEX "${name}.${label}" ON "${name}" (${key})`);
  }

  get primaryKey(): Sql {
    return new Sql(`t."${this.schema.primaryKey}"`);
  }

  /** What a query reads from, under the name "t"; its rowid gives the stored order. */
  get source(): Sql {
    if (!this.schema.within) return sql`${this.name} AS t`;
    const [parent, ...lists] = this.schema.within;
    const elements = lists.map((list, depth) => {
      const holder = depth === 0 ? `parent."${list}"` : `e${depth - 1}.value -> '${list}'`;
      return `json_each(${holder}) AS e${depth}`;
    });
    const element = `e${lists.length - 1}.value`;
    const fields = this.columns.map(
      ({ name, field }) => `${element} ${isList(field) ? '->' : '->>'} '${name}' AS "${name}"`,
    );
    return new Sql(
      `(SELECT row_number() OVER () AS rowid, ${fields.join(', ')}
        FROM "${parent}" AS parent, ${elements.join(', ')}) AS t`,
    );
  }

  get selection(): Sql {
    return joinSql(
      this.columns.map(({ name }) => new Sql(`t."${name}"`)),
      ', ',
    );
  }

  read(row: SqlValue[]): Record<string, unknown> {
    const record: Record<string, unknown> = {};
    this.columns.forEach(({ name, field }, index) => {
      const value = row[index];
      record[name] = fromStored(
        field,
        isList(field) && value !== null ? (JSON.parse(value as string) as Stored) : value,
      );
    });
    return record;
  }

  /** Checks the given fields; what the type doesn't know is left out. */
  toGivenFields(record: Record<string, unknown>): GivenFields {
    const given: GivenFields = { names: [], values: [] };
    for (const { name, field, place } of this.columns) {
      const value = record[name];
      if (value !== undefined) {
        const stored = toStored(field, value, place);
        given.names.push(name);
        given.values.push(isList(field) ? JSON.stringify(stored) : (stored as SqlValue));
      } else if (typeof field === 'string' && !field.endsWith('?')) {
        given.missing ??= place;
      }
    }
    return given;
  }

  /** The statement that stores the named fields of one record. */
  saveStatement(names: string[], mode?: 'all' | 'modified'): string {
    const key = `${mode}:${names.join()}`;
    let statement = this.saveStatements.get(key);
    if (!statement) {
      statement = this.composeSaveStatement(names, mode);
      this.saveStatements.set(key, statement);
    }
    return statement;
  }

  private composeSaveStatement(names: string[], mode?: 'all' | 'modified'): string {
    const insert = `INSERT INTO ${this.name.text} (${listOf(names).text})
      VALUES (${names.map(() => '?').join(', ')})`;
    if (!mode) return insert;

    const changing = names.filter((name) => name !== this.schema.primaryKey);
    if (changing.length === 0) return `${insert} ON CONFLICT DO NOTHING`;
    const conflict = `ON CONFLICT DO UPDATE SET
      ${changing.map((name) => `"${name}" = excluded."${name}"`).join(', ')}`;
    if (mode === 'all') return `${insert} ${conflict}`;
    const differing = changing.map(
      (name) => `${this.name.text}."${name}" IS NOT excluded."${name}"`,
    );
    return `${insert} ${conflict} WHERE ${differing.join(' OR ')}`;
  }
}
