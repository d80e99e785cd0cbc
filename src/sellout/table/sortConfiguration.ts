export type SortDirection = 'asc' | 'desc';

export interface SortConfiguration {
  columnIndex: number;
  direction: SortDirection;
}

/** Ascending, then descending, then unsorted again; another column starts anew. */
export function getNextSortDirection(
  current: SortConfiguration | undefined,
  columnIndex: number,
): SortDirection | undefined {
  if (current?.columnIndex !== columnIndex) return 'asc';
  return current.direction === 'asc' ? 'desc' : undefined;
}

/** Differs for each way of sorting. */
export const getTableKey = (sort?: SortConfiguration): string =>
  sort ? `${sort.columnIndex}-${sort.direction}` : 'unsorted';
