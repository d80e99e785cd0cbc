import { Sql } from '@/database/sql';

const ACCENTED = {
  a: 'áàâãäåÁÀÂÃÄÅ',
  c: 'çÇ',
  e: 'éèêëÉÈÊË',
  i: 'íìîïÍÌÎÏ',
  n: 'ñÑ',
  o: 'óòôõöÓÒÔÕÖ',
  u: 'úùûüÚÙÛÜ',
};

const REPLACED = Object.entries(ACCENTED).flatMap(([plain, accented]) =>
  [...accented].map((letter) => [letter, plain]),
);

/**
 * The key by which people find a text in a list: "Água" stands between "agora" and "Alto". SQLite
 * itself would sort by character codes, and its `lower` knows only unaccented letters. Texts without
 * any others, as most are, skip the replacing.
 */
export function alphabetical(text: Sql): Sql {
  const plain = REPLACED.reduce(
    (inner, [letter, replacement]) => `replace(${inner}, '${letter}', '${replacement}')`,
    text.text,
  );
  return new Sql(
    `CASE WHEN length(${text.text}) = length(CAST(${text.text} AS BLOB))
      THEN lower(${text.text}) ELSE lower(${plain}) END`,
  );
}
