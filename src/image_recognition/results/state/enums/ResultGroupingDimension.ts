/** The host sends these names. */
export const ResultGroupingDimension = {
  CATEGORY: 'CATEGORY',
  BRAND: 'BRAND',
  SUPER_CATEGORY: 'SUPER_CATEGORY',
  LINE: 'LINE',
} as const;

export type ResultGroupingDimension =
  (typeof ResultGroupingDimension)[keyof typeof ResultGroupingDimension];
