/** What the promoter may do with a survey's result: nothing, see it, or see and correct it. */
export const ResultLevel = {
  VALID: 'VALID',
  VIEW: 'VIEW',
  EDIT: 'EDIT',
} as const;

export type ResultLevel = (typeof ResultLevel)[keyof typeof ResultLevel];

export const ProductType = {
  PRODUCT: 'PRODUCT',
  GROUPING: 'GROUPING',
} as const;

export type ProductType = (typeof ProductType)[keyof typeof ProductType];

export const AssortmentStatus = {
  MANDATORY: 'MANDATORY',
  OPTIONAL: 'OPTIONAL',
  OUT_OF_ASSORTMENT: 'OUT_OF_ASSORTMENT',
} as const;

export type AssortmentStatus = (typeof AssortmentStatus)[keyof typeof AssortmentStatus];

/** The fields of the result details form, named as in `ResultItem`. */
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

/** The names under which a product's corrected fields are stored. */
export const ResultDetailsFormChangedFields = {
  PRESENCE: 'PRESENCE',
  PRESENCE_TEXT: 'PRESENCE_TEXT',
  PRESENCE_SHELF: 'PRESENCE_SHELF',
  FACING_SHELF: 'FACING_SHELF',
  FACING_SHELF_CM: 'FACING_SHELF_CM',
  FACING_LINEAR_SHELF: 'FACING_LINEAR_SHELF',
  PRESENCE_PALLET: 'PRESENCE_PALLET',
  FACING_PALLET: 'FACING_PALLET',
  FACING_PALLET_CM: 'FACING_PALLET_CM',
  FACING_LINEAR_PALLET: 'FACING_LINEAR_PALLET',
  ASSORTMENT_STATUS: 'ASSORTMENT_STATUS',
  PRICE: 'PRICE',
  PRICES: 'PRICES',
  PRICE_TAG_TYPE: 'PRICE_TAG_TYPE',
  PRICE_TAGGED: 'PRICE_TAGGED',
  PRESENCE_TOTAL: 'PRESENCE_TOTAL',
  FACING_TOTAL: 'FACING_TOTAL',
  FACING_CM_TOTAL: 'FACING_CM_TOTAL',
  FACING_LINEAR_TOTAL: 'FACING_LINEAR_TOTAL',
} as const;

export type ResultDetailsFormChangedFields =
  (typeof ResultDetailsFormChangedFields)[keyof typeof ResultDetailsFormChangedFields];

/** The corrected fields that the sync knows by name; stored corrections can have others. */
export const EEditField = {
  PRESENCE: 'PRESENCE',
  PRESENCE_TEXT: 'PRESENCE_TEXT',
  FACING_SHELF: 'FACING_SHELF',
  FACING_SHELF_CM: 'FACING_SHELF_CM',
  FACING_LINEAR_SHELF: 'FACING_LINEAR_SHELF',
  FACING_PALLET: 'FACING_PALLET',
  FACING_PALLET_CM: 'FACING_PALLET_CM',
  FACING_LINEAR_PALLET: 'FACING_LINEAR_PALLET',
  ASSORTMENT_STATUS: 'ASSORTMENT_STATUS',
  PRICE: 'PRICE',
  PRICES: 'PRICES',
  PRICE_TAG_TYPE: 'PRICE_TAG_TYPE',
  PRESENCE_TOTAL: 'PRESENCE_TOTAL',
  FACING_TOTAL: 'FACING_TOTAL',
  FACING_CM_TOTAL: 'FACING_CM_TOTAL',
  FACING_LINEAR_TOTAL: 'FACING_LINEAR_TOTAL',
} as const;

export type EEditField = (typeof EEditField)[keyof typeof EEditField];

export const ResultScreenType = {
  EDITION: 'EDITION',
  VISUALIZATION: 'VISUALIZATION',
} as const;

export type ResultScreenType = (typeof ResultScreenType)[keyof typeof ResultScreenType];

export const ResultType = {
  PRODUCT: 'PRODUCT',
  GROUPING: 'GROUPING',
  /** A heading in the grouped result list; the service never sends this type. */
  GROUP: 'GROUP',
} as const;

export type ResultType = (typeof ResultType)[keyof typeof ResultType];

/** The statuses that a product can have without the host's configuration. */
export const ResultScreenPresenceLabel = {
  PRESENT: 'present',
  OUT_OF_STOCK: 'outOfStock',
} as const;

export type ResultScreenPresenceLabel =
  (typeof ResultScreenPresenceLabel)[keyof typeof ResultScreenPresenceLabel];

/** What results can be grouped by; the names are those of the host's configuration. */
export const ResultGroupingDimension = {
  CATEGORY: 'CATEGORY',
  BRAND: 'BRAND',
  SUPER_CATEGORY: 'SUPER_CATEGORY',
  LINE: 'LINE',
} as const;

export type ResultGroupingDimension =
  (typeof ResultGroupingDimension)[keyof typeof ResultGroupingDimension];

export const SortOption = {
  ALPHABETICAL: 'alphabetical',
  ASSORTMENT: 'assortment',
  FILLED_DATA: 'filledData',
  RECENT_EDIT: 'recentEdit',
} as const;

export type SortOption = (typeof SortOption)[keyof typeof SortOption];

export const DEFAULT_SORT = SortOption.FILLED_DATA;

export const Tabs = {
  AVAILABLE: 'available',
  MISSING: 'missing',
} as const;

export type Tabs = (typeof Tabs)[keyof typeof Tabs];
