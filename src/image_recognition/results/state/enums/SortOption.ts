export const SortOption = {
  ALPHABETICAL: 'alphabetical',
  ASSORTMENT: 'assortment',
  FILLED_DATA: 'filledData',
  RECENT_EDIT: 'recentEdit',
} as const;

export type SortOption = (typeof SortOption)[keyof typeof SortOption];

export const DEFAULT_SORT = SortOption.FILLED_DATA;
