import { ResultFormFields } from '@/image_recognition/state/enums/results';

const EDIT_FIELDS = new Map<string, string>([
  [ResultFormFields.ASSORTMENT_STATUS, 'ASSORTMENT_STATUS'],
  [ResultFormFields.PRESENCE, 'PRESENCE'],
  [ResultFormFields.FACING, 'FACING_SHELF'],
  [ResultFormFields.FACING_CM, 'FACING_SHELF_CM'],
  [ResultFormFields.FACING_LINEAR, 'FACING_LINEAR_SHELF'],
  [ResultFormFields.FACING_PALLET, 'FACING_PALLET'],
  [ResultFormFields.FACING_CM_PALLET, 'FACING_PALLET_CM'],
  [ResultFormFields.FACING_LINEAR_PALLET, 'FACING_LINEAR_PALLET'],
  [ResultFormFields.PRICES, 'PRICE'],
  [ResultFormFields.PRICE_TAGGED, 'PRICE_TAG_PRESENCE'],
  [ResultFormFields.PRESENCE_PALLET, 'PRESENCE_PALLET'],
  [ResultFormFields.PRESENCE_SHELF, 'PRESENCE_SHELF'],
  [ResultFormFields.PRESENCE_TOTAL, 'PRESENCE_TOTAL'],
  [ResultFormFields.FACING_TOTAL, 'FACING_TOTAL'],
  [ResultFormFields.FACING_CM_TOTAL, 'FACING_CM_TOTAL'],
  [ResultFormFields.FACING_LINEAR_TOTAL, 'FACING_LINEAR_TOTAL'],
  [ResultFormFields.PRICE_TAG_TYPE, 'PRICE_TAG_TYPE'],
]);

/** The name of a form field in `visibleFields` and `readOnlyFields`; some fields have none. */
export const mapResultFormFieldsToEditField = (field: string): string | undefined =>
  EDIT_FIELDS.get(field);
