/** The quick filters of the result list. */
export const PresetOption = {
  WITHOUT_PRICE: 'without-price',
  WITHOUT_DIMENSION: 'without-dimension',
  REQUIRED: 'required',
  OPTIONAL: 'optional',
  OWN: 'own',
  CONCURRENT: 'concurrent',
  /** Only marks that a category is chosen; `categoryFilter` holds the category. */
  CATEGORY: 'category',
} as const;

export type PresetOption = (typeof PresetOption)[keyof typeof PresetOption];
