/** The constant's name of an enumeration's value, under which events tell it. */
export const getMemberName = (enumeration: Record<string, number>, value: number): string =>
  Object.keys(enumeration).find((name) => enumeration[name] === value) ?? '';
