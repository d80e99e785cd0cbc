/** Nothing for "No promotional price", whose value is the empty text. */
export const getPromotionalTypeValue = (type?: string | null): string | undefined =>
  type || undefined;

/** A price that was recognised without a type stays; one whose promotion was taken back goes. */
export const getPromotionalPriceValue = (
  type?: string | null,
  price?: number | null,
): number | undefined => (type === null || type === '' ? undefined : (price ?? undefined));
