export const ResultType = {
  PRODUCT: 'PRODUCT',
  GROUPING: 'GROUPING',
  /** A heading of the grouped result list; the service knows no such thing. */
  GROUP: 'GROUP',
} as const;

export type ResultType = (typeof ResultType)[keyof typeof ResultType];
