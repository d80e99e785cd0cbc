import {
  posFilterFields,
  type PosFilterForm,
} from '@/point_of_sale/listing/filter/posFilterFields';
import { getTabWithNotifications, tabKeys } from '@/point_of_sale/listing/filter/tabs';

/** The tabs, with a mark on each one in which a filter or an order is chosen. */
export const getMarkedTabs = (form: PosFilterForm) =>
  getTabWithNotifications(
    form.order !== '' || hasFocused(form, tabKeys.BASIC),
    hasFocused(form, tabKeys.GEOGRAPHIC),
  );

const hasFocused = (form: PosFilterForm, key: string): boolean =>
  posFilterFields.some(({ field, tab }) => tab === key && form[field]?.some((o) => o.focused));
