import { type Sql, sql } from '@/database/sql';

export type TextOperator = 'EQUALS' | 'BEGINSWITH' | 'CONTAINS' | 'ENDSWITH' | 'LIKE';

const ACCENTED = /[^\0-\x7f]/;

/** Translates a text character by character. Only for LIKE, "*" and "?" are wildcards. */
function pattern(
  operator: TextOperator,
  text: string,
  [anyText, anyCharacter]: [string, string],
  literal: (character: string) => string,
): string {
  const content = [...text].map((character) => {
    if (operator === 'LIKE' && character === '*') return anyText;
    return operator === 'LIKE' && character === '?' ? anyCharacter : literal(character);
  });
  const before = operator === 'CONTAINS' || operator === 'ENDSWITH' ? anyText : '';
  const after = operator === 'CONTAINS' || operator === 'BEGINSWITH' ? anyText : '';
  return before + content.join('') + after;
}

function bothCases(character: string): string {
  const cases = new Set([character, character.toLowerCase(), character.toUpperCase()]);
  return [...cases].filter((variant) => [...variant].length === 1).join('');
}

/** The SQL that tests whether a value matches the text. */
export function matchesText(
  value: Sql,
  operator: TextOperator,
  text: string,
  ignoresCase: boolean,
): Sql {
  const exact = pattern(operator, text, ['*', '?'], (character) => {
    const letters = ignoresCase ? bothCases(character) : character;
    return letters.length > 1 || '*?['.includes(character) ? `[${letters}]` : character;
  });
  if (!ignoresCase) return sql`${value} GLOB ${exact}`;

  // SQLite's own way to ignore case is fast, but only knows unaccented letters: any character
  // passes for an accented one there, and the slower pattern decides about what is left.
  const rough = pattern(operator, text, ['%', '_'], (character) =>
    ACCENTED.test(character) ? '_' : character.replace(/[%_\\]/, '\\$&'),
  );
  const isLike = sql`${value} LIKE ${rough} ESCAPE '\\'`;
  return ACCENTED.test(text) ? sql`(${isLike} AND ${value} GLOB ${exact})` : isLike;
}
