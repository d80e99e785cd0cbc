const STEPS = [1, 2, 3, 4, 5, 10];

/** So many round values from 0 upwards that the highest is not below the maximum. */
export function getValueTicks(maximum: number, count: number): number[] {
  const least = Math.max(maximum / (count - 1), 1);
  const magnitude = 10 ** Math.floor(Math.log10(least));
  const step = STEPS.map((digit) => digit * magnitude).find((size) => size >= least)!;
  return Array.from({ length: count }, (_, position) => position * step);
}
