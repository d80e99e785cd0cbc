import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

/** Whether these are still the item's regular prices. */
export function hasSamePrices(item: ResultItem, prices: readonly number[]): boolean {
  // The service's list can have gaps.
  const before = (item.prices ?? []).filter((price) => price != null);
  return prices.length === before.length && prices.every((price, index) => price === before[index]);
}
