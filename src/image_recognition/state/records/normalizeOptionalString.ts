/** Texts of the host's configuration come with blanks around them, or not as texts. */
export const normalizeOptionalString = (value: unknown, fallback = ''): string =>
  typeof value === 'string' ? value.trim() : fallback;
