export const AssortmentStatus = {
  MANDATORY: 'MANDATORY',
  OPTIONAL: 'OPTIONAL',
  OUT_OF_ASSORTMENT: 'OUT_OF_ASSORTMENT',
} as const;

export type AssortmentStatus = (typeof AssortmentStatus)[keyof typeof AssortmentStatus];
