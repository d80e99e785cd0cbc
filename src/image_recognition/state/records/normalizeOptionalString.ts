/**
 * Reads a text of the host's configuration, which can have blanks around it or be no text at all.
 */
export const normalizeOptionalString = (value: unknown, fallback = ''): string =>
  typeof value === 'string' ? value.trim() : fallback;
