const STEPS = [1, 2, 3, 4, 5, 10];

/** Round values for an axis, from 0 up to at least the maximum. */
export function getValueTicks(maximum: number, count: number): number[] {
  const least = Math.max(maximum / (count - 1), 1);
  const magnitude = 10 ** Math.floor(Math.log10(least));
  const step = STEPS.map((digit) => digit * magnitude).find((size) => size >= least)!;
  return Array.from({ length: count }, (_, position) => position * step);
}
