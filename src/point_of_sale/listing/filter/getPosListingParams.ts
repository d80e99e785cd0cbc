import {
  posFilterFields,
  type PosFilterForm,
} from '@/point_of_sale/listing/filter/posFilterFields';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import type { FilterOption } from '@/ui/filter/FilterOption';

export const getSelectedIds = (options: FilterOption[] = []): FilterOption['id'][] =>
  options.filter(({ focused }) => focused).map(({ id }) => id);

/** The form's choices as route parameters. Filters whose options aren't loaded keep theirs. */
export function getPosListingParams(
  form: PosFilterForm,
  earlier?: PosListingFilterParams,
): PosListingFilterParams {
  const lists = posFilterFields
    .filter(({ field }) => form[field])
    .map(({ field, param }) => [param, getSelectedIds(form[field])]);
  return { ...earlier, ...Object.fromEntries(lists), orderBy: form.order };
}
