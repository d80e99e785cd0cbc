import type { FilterOption } from '@/ui/filter/FilterOption';

export const getSelectedIds = (options: FilterOption[] = []): FilterOption['id'][] =>
  options.filter(({ focused }) => focused).map(({ id }) => id);
