export type TextOperator = 'EQUALS' | 'BEGINSWITH' | 'CONTAINS' | 'ENDSWITH' | 'LIKE';

function sameLetters(character: string): string {
  const cases = new Set([character, character.toLowerCase(), character.toUpperCase()]);
  return [...cases].filter((variant) => [...variant].length === 1).join('');
}

/**
 * The pattern for SQLite's GLOB. Both cases of a letter are spelled out where case is ignored:
 * SQLite itself only knows them for unaccented letters.
 */
export function textPattern(operator: TextOperator, text: string, ignoresCase: boolean): string {
  const pattern = [...text]
    .map((character) => {
      if (operator === 'LIKE' && (character === '*' || character === '?')) return character;
      const letters = ignoresCase ? sameLetters(character) : character;
      return letters.length > 1 || '*?['.includes(character) ? `[${letters}]` : character;
    })
    .join('');
  const before = operator === 'CONTAINS' || operator === 'ENDSWITH' ? '*' : '';
  const after = operator === 'CONTAINS' || operator === 'BEGINSWITH' ? '*' : '';
  return before + pattern + after;
}
