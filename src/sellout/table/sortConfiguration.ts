export type SortDirection = 'asc' | 'desc';

export interface SortConfiguration {
  columnIndex: number;
  direction: SortDirection;
}

/** Repeated presses on a column sort ascending, then descending, then no longer. */
export function getNextSortDirection(
  current: SortConfiguration | undefined,
  columnIndex: number,
): SortDirection | undefined {
  if (current?.columnIndex !== columnIndex) return 'asc';
  return current.direction === 'asc' ? 'desc' : undefined;
}

/** A key that is different for each way of sorting. */
export const getTableKey = (sort?: SortConfiguration): string =>
  sort ? `${sort.columnIndex}-${sort.direction}` : 'unsorted';
