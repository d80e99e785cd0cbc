import type { SqlValue } from '@/platform/storage/sqliteConnection';

/** A piece of SQL together with the values bound to its question marks. */
export class Sql {
  constructor(
    readonly text: string,
    readonly values: readonly SqlValue[] = [],
  ) {}
}

/**
 * Composes SQL: pieces of SQL are put in place, every other value is bound. Nothing that comes
 * from outside can therefore become part of the text.
 */
export function sql(texts: TemplateStringsArray, ...parts: (Sql | SqlValue)[]): Sql {
  let text = texts[0];
  const values: SqlValue[] = [];
  parts.forEach((part, index) => {
    if (part instanceof Sql) {
      text += part.text;
      values.push(...part.values);
    } else {
      text += '?';
      values.push(part);
    }
    text += texts[index + 1];
  });
  return new Sql(text, values);
}

export const joinSql = (parts: readonly Sql[], separator: string): Sql =>
  new Sql(
    parts.map((part) => part.text).join(separator),
    parts.flatMap((part) => part.values),
  );
