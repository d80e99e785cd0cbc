import type { Field, Scalar, ScalarField, Schema } from '@/database/schema';

/** What stands in the database: dates as milliseconds, flags as 1 and 0, lists as arrays of such. */
export type Stored = string | number | null | Stored[] | { [field: string]: Stored };

interface ScalarRules {
  column: 'TEXT' | 'INTEGER' | 'REAL';
  accepts: (value: unknown) => boolean;
  description: string;
  /** What a required field that an older layout lacked holds afterwards. */
  initial: string | number;
}

const RULES: Record<Scalar, ScalarRules> = {
  text: {
    column: 'TEXT',
    accepts: (value) => typeof value === 'string',
    description: 'a text',
    initial: '',
  },
  integer: {
    column: 'INTEGER',
    accepts: Number.isSafeInteger,
    description: 'a whole number',
    initial: 0,
  },
  real: {
    column: 'REAL',
    accepts: (value) => typeof value === 'number',
    description: 'a number',
    initial: 0,
  },
  flag: {
    column: 'INTEGER',
    accepts: (value) => typeof value === 'boolean',
    description: 'true or false',
    initial: 0,
  },
  timestamp: {
    column: 'INTEGER',
    accepts: (value) => value instanceof Date && !Number.isNaN(value.getTime()),
    description: 'a date',
    initial: 0,
  },
};

export const isList = (field: Field | Schema): field is readonly [ScalarField | Schema] =>
  Array.isArray(field);

export const isOptional = (field: ScalarField): boolean => field.endsWith('?');

export const scalarOf = (field: ScalarField): Scalar => field.replace('?', '') as Scalar;

/** The column of a field; its default is what a record of an older layout gets. */
export function columnDefinition(field: Field): string {
  if (isList(field)) return "TEXT NOT NULL DEFAULT '[]'";
  const { column, initial } = RULES[scalarOf(field)];
  if (isOptional(field)) return column;
  return `${column} NOT NULL DEFAULT ${initial === '' ? "''" : initial}`;
}

/** Checks a value and turns it into its stored form; `place` names the field in the error. */
export function toStored(field: Field | Schema, value: unknown, place: string): Stored {
  if (typeof field === 'string') {
    if (value === null || value === undefined) {
      if (isOptional(field)) return null;
      throw new Error(`${place} is required`);
    }
    const rules = RULES[scalarOf(field)];
    if (!rules.accepts(value)) throw new Error(`${place} must be ${rules.description}`);
    if (typeof value === 'boolean') return value ? 1 : 0;
    return value instanceof Date ? value.getTime() : (value as string | number);
  }
  if (isList(field)) {
    const elements = value ?? [];
    if (!Array.isArray(elements)) throw new Error(`${place} must be a list`);
    return elements.map((element, index) => toStored(field[0], element, `${place}[${index}]`));
  }
  if (typeof value !== 'object' || value === null) throw new Error(`${place} must be a record`);
  const record = value as Record<string, unknown>;
  return Object.fromEntries(
    Object.entries(field.properties).map(([name, property]) => [
      name,
      toStored(property, record[name], `${place}.${name}`),
    ]),
  );
}

/** The value of a stored form; a field that the stored form lacks is filled. */
export function fromStored(field: Field | Schema, stored: Stored | undefined): unknown {
  if (typeof field === 'string') {
    const scalar = scalarOf(field);
    const known = stored ?? (isOptional(field) ? null : RULES[scalar].initial);
    if (known === null) return null;
    if (scalar === 'flag') return known === 1;
    return scalar === 'timestamp' ? new Date(known as number) : known;
  }
  if (isList(field)) {
    return ((stored ?? []) as Stored[]).map((element) => fromStored(field[0], element));
  }
  const record = stored as { [name: string]: Stored };
  return Object.fromEntries(
    Object.entries(field.properties).map(([name, property]) => [
      name,
      fromStored(property, record[name]),
    ]),
  );
}
