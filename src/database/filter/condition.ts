import { scalarOf, storedForm } from '@/database/fields';
import { matchesText, type TextOperator } from '@/database/filter/matchesText';
import type { ScalarField } from '@/database/schema';
import { Sql, sql } from '@/database/sql';
import type { SqlValue } from '@/platform/storage/sqliteConnection';

const ORDER: Partial<Record<string, Sql>> = {
  '<': new Sql('<'),
  '<=': new Sql('<='),
  '>': new Sql('>'),
  '>=': new Sql('>='),
};
/** The operators that can be told to ignore case. */
export const TEXT_OPERATORS = ['==', '=', '!=', '<>', 'BEGINSWITH', 'CONTAINS', 'ENDSWITH', 'LIKE'];
export const OPERATORS = [...Object.keys(ORDER), 'IN', ...TEXT_OPERATORS];

/** True where the condition is false, or undecided because of a null. */
export const negated = (condition: Sql): Sql => sql`(${condition}) IS NOT TRUE`;

function toStoredOperand(field: ScalarField, operand: unknown): SqlValue {
  const scalar = scalarOf(field);
  const comparable = scalar === 'integer' ? 'real' : scalar;
  return storedForm(`${comparable}?`).toStored(operand, 'the value') as SqlValue;
}

function isIn(value: Sql, field: ScalarField, operand: unknown): Sql {
  if (!Array.isArray(operand)) throw new Error('IN needs a list');
  const elements = operand.map((element) => toStoredOperand(field, element));
  const isElement = sql`${value} IN (SELECT value FROM json_each(${JSON.stringify(elements)}))`;
  return elements.includes(null) ? sql`(${isElement} OR ${value} IS NULL)` : isElement;
}

/** The SQL that compares a field's value with an operand from outside. */
export function condition(
  value: Sql,
  field: ScalarField,
  operator: string,
  operand: unknown,
  ignoresCase: boolean,
): Sql {
  if (operator === '!=' || operator === '<>') {
    return negated(condition(value, field, '==', operand, ignoresCase));
  }
  if (operator === 'IN') return isIn(value, field, operand);
  const order = ORDER[operator];
  if (order) return sql`${value} ${order} ${toStoredOperand(field, operand)}`;

  const isEqual = operator === '==' || operator === '=';
  if (isEqual && (operand === null || !ignoresCase)) {
    return sql`${value} IS ${toStoredOperand(field, operand)}`;
  }
  if (scalarOf(field) !== 'text' || typeof operand !== 'string') {
    throw new Error(`${operator} compares a text with a text`);
  }
  return matchesText(value, isEqual ? 'EQUALS' : (operator as TextOperator), operand, ignoresCase);
}
