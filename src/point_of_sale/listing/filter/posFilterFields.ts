import { Resources } from '@/i18n/Resources';
import { tabKeys } from '@/point_of_sale/listing/filter/tabs';
import type { FilterOption } from '@/ui/filter/FilterOption';

/** The filters, each with its form field, route parameter, title and tab. */
export const posFilterFields = [
  {
    field: 'type',
    param: 'types',
    title: Resources.POS_LIST_FILTER_POS_TYPE,
    tab: tabKeys.BASIC,
  },
  {
    field: 'profile',
    param: 'profiles',
    title: Resources.POS_LIST_FILTER_POS_PROFILE,
    tab: tabKeys.BASIC,
  },
  {
    field: 'chain',
    param: 'chains',
    title: Resources.POS_LIST_FILTER_POS_CHAIN,
    tab: tabKeys.BASIC,
  },
  {
    field: 'banner',
    param: 'banners',
    title: Resources.POS_LIST_FILTER_POS_BANNER,
    tab: tabKeys.BASIC,
  },
  {
    field: 'city',
    param: 'cities',
    title: Resources.POS_LIST_FILTER_POS_CITY,
    tab: tabKeys.GEOGRAPHIC,
  },
  {
    field: 'regional',
    param: 'regionals',
    title: Resources.POS_LIST_FILTER_POS_REGIONAL,
    tab: tabKeys.GEOGRAPHIC,
  },
] as const;

export type PosFilterField = (typeof posFilterFields)[number]['field'];

/** The options with the user's choices. A list is absent until it has been loaded or cleared. */
export interface PosFilterForm extends Partial<Record<PosFilterField, FilterOption[]>> {
  /** The value of a sort criterion, or empty for the stored order. */
  order: string;
}
