import { Sql } from '@/database/sql';

const PLAIN_LETTERS = new Map(
  Object.entries({
    a: 'áàâãäåÁÀÂÃÄÅ',
    c: 'çÇ',
    e: 'éèêëÉÈÊË',
    i: 'íìîïÍÌÎÏ',
    n: 'ñÑ',
    o: 'óòôõöÓÒÔÕÖ',
    u: 'úùûüÚÙÛÜ',
  }).flatMap(([plain, accented]) => [...accented].map((letter) => [letter, plain] as const)),
);

/**
 * The key by which people look for a text in a list: "Água" stands between "agora" and "Alto",
 * where its character codes would put it behind "Zebra".
 */
export const alphabeticalKey = (text: string): string =>
  text.replace(/[^\0-\x7f]/g, (letter) => PLAIN_LETTERS.get(letter) ?? letter).toLowerCase();

/** The same key, computed by SQLite. Accented texts make this slow: too slow for a long list. */
export function alphabetical({ text }: Sql): Sql {
  const plain = [...PLAIN_LETTERS].reduce(
    (inner, [letter, replacement]) => `replace(${inner}, '${letter}', '${replacement}')`,
    text,
  );
  const isUnaccented = `length(${text}) = length(CAST(${text} AS BLOB))`;
  return new Sql(`lower(CASE WHEN ${isUnaccented} THEN ${text} ELSE ${plain} END)`);
}
