import { scalarOf, toStored } from '@/database/fields';
import { textPattern, type TextOperator } from '@/database/filter/textPattern';
import type { ScalarField } from '@/database/schema';
import { Sql, sql } from '@/database/sql';
import type { SqlValue } from '@/platform/sqliteConnection';

// "IS" and "IS NOT" treat null as a value like any other, as the filter language does.
const COMPARISONS: Partial<Record<string, Sql>> = {
  '==': new Sql('IS'),
  '=': new Sql('IS'),
  '!=': new Sql('IS NOT'),
  '<>': new Sql('IS NOT'),
  '<': new Sql('<'),
  '<=': new Sql('<='),
  '>': new Sql('>'),
  '>=': new Sql('>='),
};
const TEXT_OPERATORS = ['BEGINSWITH', 'CONTAINS', 'ENDSWITH', 'LIKE'];

export const OPERATORS = [...Object.keys(COMPARISONS), 'IN', ...TEXT_OPERATORS];

export const negated = (condition: Sql): Sql => sql`(${condition}) IS NOT TRUE`;

function toStoredOperand(field: ScalarField, operand: unknown): SqlValue {
  const scalar = scalarOf(field);
  const comparable = scalar === 'integer' ? 'real' : scalar;
  return toStored(`${comparable}?`, operand, 'the value') as SqlValue;
}

function isIn(value: Sql, field: ScalarField, operand: unknown): Sql {
  if (!Array.isArray(operand)) throw new Error('IN needs a list');
  const elements = operand.map((element) => toStoredOperand(field, element));
  const isElement = sql`${value} IN (SELECT value FROM json_each(${JSON.stringify(elements)}))`;
  return elements.includes(null) ? sql`(${isElement} OR ${value} IS NULL)` : isElement;
}

/** The condition that compares a field's value with an operand from outside. */
export function condition(
  value: Sql,
  field: ScalarField,
  operator: string,
  operand: unknown,
  ignoresCase: boolean,
): Sql {
  const comparison = COMPARISONS[operator];
  if (comparison && !(ignoresCase && typeof operand === 'string')) {
    return sql`${value} ${comparison} ${toStoredOperand(field, operand)}`;
  }
  if (operator === 'IN') return isIn(value, field, operand);

  if (scalarOf(field) !== 'text') throw new Error(`${operator} needs a field that holds a text`);
  if (typeof operand !== 'string') throw new Error(`${operator} needs a text`);
  const isEqual = comparison?.text.startsWith('IS');
  if (comparison && !isEqual) throw new Error(`${operator} can't ignore case`);
  const pattern = textPattern(
    isEqual ? 'EQUALS' : (operator as TextOperator),
    operand,
    ignoresCase,
  );
  const matches = sql`${value} GLOB ${pattern}`;
  return comparison?.text === 'IS NOT' ? negated(matches) : matches;
}
