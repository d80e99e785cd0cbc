/** Sorts the given list itself; equal places keep their order, and none counts as the first. */
export const orderPerfectStoreStrategies = <Item extends { index?: number }>(
  items: Item[],
): Item[] => items.sort((first, second) => (first.index ?? 0) - (second.index ?? 0));
