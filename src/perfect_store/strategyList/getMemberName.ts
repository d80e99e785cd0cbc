/** The name of an enumeration's member, which analytics events carry instead of its number. */
export const getMemberName = (enumeration: Record<string, number>, value: number): string =>
  Object.keys(enumeration).find((name) => enumeration[name] === value) ?? '';
