export interface AmountFormat {
  prefix: string;
  suffix: string;
  /** The sign between the thousands. */
  delimiter: string;
  /** The sign before the decimals. */
  separator: string;
  precision: number;
}

/** A number is exact only up to this many digits. */
const MAX_DIGITS = 15;

export function formatAmount(
  amount: number,
  { prefix, suffix, delimiter, separator, precision }: AmountFormat,
): string {
  const [whole, decimals] = amount.toFixed(precision).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
  return prefix + grouped + (decimals ? separator + decimals : '') + suffix;
}

/**
 * The amount after its text was edited: typed digits push the others to the left. Null when the
 * field is empty.
 */
export function parseAmount(text: string, previousText: string, precision: number): number | null {
  const previousDigits = previousText.replace(/\D/g, '');
  let digits = text.replace(/\D/g, '');
  if (text.length < previousText.length) {
    // Deleting a sign that isn't a digit, such as the last letter of the unit, deletes the last
    // digit.
    if (digits === previousDigits) digits = digits.slice(0, -1);
    // Deleting from 0.00 empties the field.
    if (!Number(digits) && !Number(previousDigits)) return null;
  }
  return digits ? Number(digits.slice(0, MAX_DIGITS)) / 10 ** precision : null;
}
