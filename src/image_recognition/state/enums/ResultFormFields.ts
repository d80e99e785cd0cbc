/** The fields of the result details form, named as in the result item. */
export const ResultFormFields = {
  STATUS: 'status',
  PRESENCE: 'presence',
  ASSORTMENT_STATUS: 'assortmentStatus',
  PRESENCE_SHELF: 'presenceShelf',
  FACING: 'facing',
  FACING_CM: 'facingCm',
  FACING_LINEAR: 'facingLinear',
  PRESENCE_PALLET: 'presencePallet',
  FACING_PALLET: 'facingPallet',
  FACING_CM_PALLET: 'facingCmPallet',
  FACING_LINEAR_PALLET: 'facingLinearPallet',
  PRICES: 'prices',
  PRICE_TAG_TYPE: 'priceTagType',
  PRICE_TAGGED: 'priceTagged',
  PROMOTIONAL_PRICE: 'promotionalPrice',
  PRESENCE_TOTAL: 'presenceTotal',
  FACING_TOTAL: 'facingTotal',
  FACING_CM_TOTAL: 'facingCmTotal',
  FACING_LINEAR_TOTAL: 'facingLinearTotal',
} as const;

export type ResultFormFields = (typeof ResultFormFields)[keyof typeof ResultFormFields];
