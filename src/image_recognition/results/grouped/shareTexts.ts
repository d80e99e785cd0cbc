const MIN_VISIBLE_VALUE = 0.01;
const MAX_PERCENT = 100;

type Value = number | null | undefined;

/** With two decimals, rounded up: what is there at all never reads as nothing. */
export function roundUpWithMinimum(value: Value, minimum = MIN_VISIBLE_VALUE, maximum = Infinity) {
  if (value == null || Number.isNaN(value)) return '0.00';
  const rounded = Math.ceil(100 * Math.min(Math.max(value, 0), maximum)) / 100;
  return (rounded === 0 ? 0 : Math.max(rounded, minimum)).toFixed(2);
}

export const formatPercentage = (value: Value): string =>
  roundUpWithMinimum(value, MIN_VISIBLE_VALUE, MAX_PERCENT);

/** A product that is present has a share, however little space it takes. */
export function formatProductSharePercentage(value: Value): string {
  if (value == null || Number.isNaN(value)) return '0.00';
  return formatPercentage(Math.max(value, MIN_VISIBLE_VALUE));
}
