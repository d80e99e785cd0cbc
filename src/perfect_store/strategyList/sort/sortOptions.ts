import { Resources } from '@/i18n/Resources';

export const SortOption = {
  DATE_NEW: 0,
  DATE_OLD: 1,
  SCORE_HIGH: 2,
  SCORE_LOW: 3,
  TITLE_AZ: 4,
  TITLE_ZA: 5,
} as const;

export type SortOption = (typeof SortOption)[keyof typeof SortOption];

/** The choices of the sort sheet in their order; the labels are translation keys. */
export const sortOptions = [
  { value: SortOption.DATE_NEW, label: Resources.PERFECT_STORE_STRATEGY_LIST_SORT_DATE_NEW },
  { value: SortOption.DATE_OLD, label: Resources.PERFECT_STORE_STRATEGY_LIST_SORT_DATE_OLD },
  { value: SortOption.SCORE_HIGH, label: Resources.PERFECT_STORE_STRATEGY_LIST_SORT_SCORE_HIGH },
  { value: SortOption.SCORE_LOW, label: Resources.PERFECT_STORE_STRATEGY_LIST_SORT_SCORE_LOW },
  { value: SortOption.TITLE_AZ, label: Resources.PERFECT_STORE_STRATEGY_LIST_SORT_TITLE_AZ },
  { value: SortOption.TITLE_ZA, label: Resources.PERFECT_STORE_STRATEGY_LIST_SORT_TITLE_ZA },
] as const;
