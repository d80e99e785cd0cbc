import type { PosFilterField } from '@/point_of_sale/listing/filter/posFilterFields';
import type { FilterOption } from '@/ui/filter/FilterOption';

/** The user's choices. A list is absent until its options have been loaded or cleared. */
export interface PosFilterForm extends Partial<Record<PosFilterField, FilterOption[]>> {
  /** Empty, or the value of a sort criterion. */
  order: string;
}
