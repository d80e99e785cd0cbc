export const ProductType = {
  PRODUCT: 'PRODUCT',
  GROUPING: 'GROUPING',
} as const;

export type ProductType = (typeof ProductType)[keyof typeof ProductType];
