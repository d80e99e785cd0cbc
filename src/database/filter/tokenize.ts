import { FilterError } from '@/database/filter/FilterError';

export interface Token {
  kind: 'word' | 'text' | 'number' | 'argument' | 'symbol' | 'end';
  /** As written; a text without its quotes and escapes. */
  value: string;
  position: number;
}

const TOKEN = new RegExp(
  [
    /(?<blank>\s+)/,
    /(?<word>[A-Za-z_]\w*(?:\.[A-Za-z_]\w*)*)/,
    /(?<number>-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?(?!\w))/,
    /(?<argument>\$\d+)/,
    /(?<text>"(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*')/,
    /(?<symbol>\[[cC]\]|==|!=|<>|<=|>=|&&|\|\||[=<>!(){},])/,
  ]
    .map((pattern) => pattern.source)
    .join('|'),
  'sy',
);

export function tokenize(filter: string): Token[] {
  const tokens: Token[] = [];
  let position = 0;
  while (position < filter.length) {
    TOKEN.lastIndex = position;
    const groups = TOKEN.exec(filter)?.groups ?? {};
    const [kind, value] = Object.entries(groups).find(([, part]) => part !== undefined) ?? [];
    if (!kind || !value) {
      const isQuote = `'"`.includes(filter[position]);
      const problem = isQuote ? 'this text is never closed' : `unexpected ${filter[position]}`;
      throw new FilterError(position, problem);
    }
    if (kind === 'text') {
      tokens.push({ kind, value: value.slice(1, -1).replace(/\\(.)/gs, '$1'), position });
    } else if (kind !== 'blank') {
      tokens.push({ kind: kind as Token['kind'], value, position });
    }
    position += value.length;
  }
  return [...tokens, { kind: 'end', value: 'the end', position }];
}
