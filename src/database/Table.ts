import { alphabeticalKey } from '@/database/alphabetical';
import { isList, isOptional, type Stored, storedForm, type StoredForm } from '@/database/fields';
import { type UpdateMode, composeSaveStatement } from '@/database/saveStatement';
import type { Field, Schema } from '@/database/schema';
import { Sql } from '@/database/sql';
import type { SqlValue } from '@/platform/storage/sqliteConnection';

interface Column {
  name: string;
  field: Field;
  form: StoredForm;
  isRequired: boolean;
  isSortedBy: boolean;
  /** The names of record type and field, for errors. */
  place: string;
}

interface GivenFields {
  values: SqlValue[];
  /** The fields that are not given. */
  absent: string[];
  /** The first required field that is not given. */
  missing?: string;
}

/** The column with the alphabetical key of a text that long lists are sorted by. */
export const sortKeyColumn = (field: string): string => `${field} A-Z`;

/** Keeps the records of one type in SQLite: one column for each field, lists as JSON. */
export class Table {
  readonly selection: Sql;
  private readonly columns: Column[];
  private readonly readColumns: Column[];
  private readonly saveStatements = new Map<string, string>();

  constructor(
    readonly schema: Schema,
    readFields = Object.keys(schema.properties),
  ) {
    this.columns = Object.entries(schema.properties).map(([name, field]) => ({
      name,
      field,
      form: storedForm(field),
      isRequired: !isList(field) && !isOptional(field),
      isSortedBy: schema.sortedBy?.includes(name) ?? false,
      place: `${schema.name}.${name}`,
    }));
    this.readColumns = this.columns.filter(({ name }) => readFields.includes(name));
    this.selection = new Sql(this.readColumns.map(({ name }) => `t."${name}"`).join(', '));
  }

  get primaryKey(): Sql {
    return new Sql(`t."${this.schema.primaryKey}"`);
  }

  /** The source of a query's rows, named "t" in SQL; its rowid gives the stored order. */
  get source(): Sql {
    const { name, within } = this.schema;
    if (!within) return new Sql(`"${name}" AS t`);
    const [parent, ...lists] = within;
    const elements = lists.map((list, depth) => {
      const holder = depth === 0 ? `parent."${list}"` : `e${depth - 1}.value ->> '${list}'`;
      return `json_each(${holder}) AS e${depth}`;
    });
    const fields = this.columns.map(
      (column) => `e${lists.length - 1}.value ->> '${column.name}' AS "${column.name}"`,
    );
    return new Sql(
      `(SELECT row_number() OVER () AS rowid, ${fields.join(', ')}
        FROM "${parent}" AS parent, ${elements.join(', ')}) AS t`,
    );
  }

  read(row: SqlValue[]): Record<string, unknown> {
    const record: Record<string, unknown> = {};
    this.readColumns.forEach(({ name, field, form }, index) => {
      const value = row[index];
      const isJson = isList(field) && value !== null;
      record[name] = form.fromStored(isJson ? (JSON.parse(value as string) as Stored) : value);
    });
    return record;
  }

  /** Checks the given fields of a record; fields that the type doesn't know are left out. */
  toGivenFields(record: Record<string, unknown>): GivenFields {
    const given: GivenFields = { values: [], absent: [] };
    for (const { name, field, form, isRequired, isSortedBy, place } of this.columns) {
      const value = record[name];
      if (value === undefined) {
        given.absent.push(name);
        if (isRequired) given.missing ??= place;
        continue;
      }
      const stored = form.toStored(value, place);
      given.values.push(isList(field) ? JSON.stringify(stored) : (stored as SqlValue));
      if (isSortedBy) given.values.push(alphabeticalKey(stored as string));
    }
    return given;
  }

  /** The statement that stores a record without its absent fields. */
  saveStatement(absent: string[], mode: UpdateMode | undefined): string {
    const key = `${mode} ${absent.join()}`;
    let statement = this.saveStatements.get(key);
    if (!statement) {
      const columns = this.columns
        .filter(({ name }) => !absent.includes(name))
        .flatMap(({ name, isSortedBy }) => (isSortedBy ? [name, sortKeyColumn(name)] : [name]));
      statement = composeSaveStatement(this.schema, columns, mode);
      this.saveStatements.set(key, statement);
    }
    return statement;
  }
}
