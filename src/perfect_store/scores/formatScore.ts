/** Shows decimals only for numbers that aren't whole. */
export const toFixedIfNecessary = (value: number, decimals = 2): string =>
  Number.isInteger(value) ? String(value) : value.toFixed(decimals);

/** Like `toFixedIfNecessary`, but without decimals when they would read ".00". */
export function mountScoreLabel(value: number | null | undefined): string | undefined {
  if (value == null) return undefined;
  const hasFraction = Math.floor(value) === Math.floor(value - 0.01);
  return toFixedIfNecessary(value, hasFraction ? 2 : 0);
}
