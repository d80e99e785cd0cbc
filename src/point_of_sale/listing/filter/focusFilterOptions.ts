import {
  type PosFilterField,
  posFilterFields,
} from '@/point_of_sale/listing/filter/posFilterFields';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import type { PosFilterOptions } from '@/services/sync/pos/PosFilterOptions';
import type { FilterOption } from '@/ui/filter/FilterOption';

export type FilterLists = Record<PosFilterField, FilterOption[]>;

/** All filter options, with exactly the chosen ones focused. */
export function focusFilterOptions(
  options: PosFilterOptions,
  chosen: PosListingFilterParams,
): FilterLists {
  const lists = posFilterFields.map(({ field, param }) => {
    const ids = new Set<FilterOption['id']>(chosen[param]);
    return [field, options[field].map((option) => ({ ...option, focused: ids.has(option.id) }))];
  });
  return Object.fromEntries(lists);
}

export const clearFocusedFilter = (options: PosFilterOptions): FilterLists =>
  focusFilterOptions(options, {});
