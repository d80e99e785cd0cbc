/** Sorts the given list in place by index; an item without an index counts as the first. */
export const orderPerfectStoreStrategies = <Item extends { index?: number }>(
  items: Item[],
): Item[] => items.sort((first, second) => (first.index ?? 0) - (second.index ?? 0));
