import type { FilterLists } from '@/point_of_sale/listing/filter/focusFilterOptions';
import { getMarkedTabs } from '@/point_of_sale/listing/filter/getMarkedTabs';
import { posFilterFields } from '@/point_of_sale/listing/filter/posFilterFields';
import type { PosListingFilter } from '@/point_of_sale/listing/filter/POSListingFilterContext';

/** Puts the lists into the form and marks the tabs accordingly. */
export function fillFilterForm(
  { setValue, getValues, setTabs }: PosListingFilter,
  lists: FilterLists,
): void {
  for (const { field } of posFilterFields) setValue(field, lists[field]);
  setTabs(getMarkedTabs(getValues()));
}
