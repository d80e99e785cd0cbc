import { alphabeticalKey } from '@/database/alphabetical';
import { isList, isOptional, type Stored, storedForm, type StoredForm } from '@/database/fields';
import { type UpdateMode, composeSaveStatement } from '@/database/saveStatement';
import type { Field, Schema } from '@/database/schema';
import { Sql } from '@/database/sql';
import type { SqlValue } from '@/platform/sqliteConnection';

interface Column {
  name: string;
  field: Field;
  form: StoredForm;
  isRequired: boolean;
  isSortedBy: boolean;
  /** Names the field in errors. */
  place: string;
}

interface GivenFields {
  /** A "1" for each column that is given, else a "0". */
  given: string;
  values: SqlValue[];
  /** The first required field that is not given. */
  missing?: string;
}

/** The column with the alphabetical key of a text that long lists are sorted by. */
export const sortKeyColumn = (field: string): string => `${field} A-Z`;

/** How the records of one type lie in SQLite: a column a field, lists as JSON. */
export class Table {
  readonly selection: Sql;
  private readonly columns: Column[];
  private readonly saveStatements = new Map<string, string>();

  constructor(readonly schema: Schema) {
    this.columns = Object.entries(schema.properties).map(([name, field]) => ({
      name,
      field,
      form: storedForm(field),
      isRequired: !isList(field) && !isOptional(field),
      isSortedBy: schema.sortedBy?.includes(name) ?? false,
      place: `${schema.name}.${name}`,
    }));
    this.selection = new Sql(this.columns.map(({ name }) => `t."${name}"`).join(', '));
  }

  get primaryKey(): Sql {
    return new Sql(`t."${this.schema.primaryKey}"`);
  }

  /** What a query reads from, under the name "t"; its rowid gives the stored order. */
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
    this.columns.forEach(({ name, field, form }, index) => {
      const value = row[index];
      const isJson = isList(field) && value !== null;
      record[name] = form.fromStored(isJson ? (JSON.parse(value as string) as Stored) : value);
    });
    return record;
  }

  /** Checks what is given for a record; members that the type doesn't know are left out. */
  toGivenFields(record: Record<string, unknown>): GivenFields {
    const fields: GivenFields = { given: '', values: [] };
    for (const { name, field, form, isRequired, isSortedBy, place } of this.columns) {
      const value = record[name];
      if (value === undefined) {
        fields.given += '0';
        if (isRequired) fields.missing ??= place;
        continue;
      }
      fields.given += '1';
      const stored = form.toStored(value, place);
      fields.values.push(isList(field) ? JSON.stringify(stored) : (stored as SqlValue));
      if (isSortedBy) fields.values.push(alphabeticalKey(stored as string));
    }
    return fields;
  }

  /** The statement that stores the given fields of one record. */
  saveStatement(given: string, mode: UpdateMode | undefined): string {
    const key = `${mode}${given}`;
    let statement = this.saveStatements.get(key);
    if (!statement) {
      const columns = this.columns
        .filter((_, index) => given[index] === '1')
        .flatMap(({ name, isSortedBy }) => (isSortedBy ? [name, sortKeyColumn(name)] : [name]));
      statement = composeSaveStatement(this.schema, columns, mode);
      this.saveStatements.set(key, statement);
    }
    return statement;
  }
}
