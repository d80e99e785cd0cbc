import { FilterError } from '@/database/filter/FilterError';

type TokenKind = 'word' | 'text' | 'number' | 'argument' | 'symbol' | 'end';

export interface Token {
  kind: TokenKind;
  /** The token as written, but a text without its quotes and escapes. */
  value: string;
  position: number;
}

const PATTERNS: [TokenKind, RegExp][] = [
  ['word', /[A-Za-z_]\w*(?:\.[A-Za-z_]\w*)*/y],
  ['number', /-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?(?!\w)/y],
  ['argument', /\$\d+/y],
  ['text', /"(?:[^"\\]|\\[^])*"|'(?:[^'\\]|\\[^])*'/y],
  ['symbol', /\[[cC]\]|==|!=|<>|<=|>=|&&|\|\||[=<>!(){},]/y],
];
const BLANKS = /\s*/y;

function matchAt(pattern: RegExp, text: string, position: number): string | undefined {
  pattern.lastIndex = position;
  return pattern.exec(text)?.[0];
}

function readToken(filter: string, position: number): { kind: TokenKind; written: string } {
  for (const [kind, pattern] of PATTERNS) {
    const written = matchAt(pattern, filter, position);
    if (written !== undefined) return { kind, written };
  }
  const character = filter[position];
  const isQuote = character === '"' || character === "'";
  throw new FilterError(
    position,
    isQuote ? 'this text is never closed' : `unexpected ${character}`,
  );
}

const unquoted = (text: string) => text.slice(1, -1).replace(/\\([^])/g, '$1');

export function tokenize(filter: string): Token[] {
  const tokens: Token[] = [];
  let position = 0;
  while (true) {
    position += matchAt(BLANKS, filter, position)!.length;
    if (position === filter.length) return [...tokens, { kind: 'end', value: 'the end', position }];
    const { kind, written } = readToken(filter, position);
    tokens.push({ kind, value: kind === 'text' ? unquoted(written) : written, position });
    position += written.length;
  }
}
