/** Undefined for "No promotional price", whose value is an empty text. */
export const getPromotionalTypeValue = (type?: string | null): string | undefined =>
  type || undefined;

/**
 * Keeps a price that was recognised without a type, but drops it if the promoter removed the type.
 */
export const getPromotionalPriceValue = (
  type?: string | null,
  price?: number | null,
): number | undefined => (type === null || type === '' ? undefined : (price ?? undefined));
