export interface AmountFormat {
  prefix: string;
  suffix: string;
  /** Between the thousands. */
  delimiter: string;
  /** Before the decimals. */
  separator: string;
  precision: number;
}

/** What a number can hold exactly. */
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
 * The amount after an edit of its text: typed digits push the others to the left. Null when
 * nothing is left of it.
 */
export function parseAmount(text: string, previousText: string, precision: number): number | null {
  const previousDigits = previousText.replace(/\D/g, '');
  let digits = text.replace(/\D/g, '');
  if (text.length < previousText.length) {
    // A deleted sign, such as the last letter of the unit, stands for the digit before it.
    if (digits === previousDigits) digits = digits.slice(0, -1);
    // Deleting from 0.00 empties the field.
    if (!Number(digits) && !Number(previousDigits)) return null;
  }
  return digits ? Number(digits.slice(0, MAX_DIGITS)) / 10 ** precision : null;
}
