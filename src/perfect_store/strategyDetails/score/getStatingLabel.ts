/** The client's own name of a standing, where it has given one. */
export const getStatingLabel = (value: string | undefined, fallback: string): string =>
  value || fallback;
