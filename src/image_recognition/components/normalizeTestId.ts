/** A text that a host configured, such as "Sem estoque", as a part of an identifier. */
export const normalizeTestId = (text: string): string =>
  text
    .trim()
    .toLowerCase()
    .replace(/[\s_]+/g, '-');
