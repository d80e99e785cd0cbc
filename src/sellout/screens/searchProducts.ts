import type { MixProduct } from '@/sellout/api/selloutRecords';

/** The products whose name, code or EAN holds the text. */
export function searchProducts(products: MixProduct[], text: string): MixProduct[] {
  if (!text) return products;
  const wanted = text.toLowerCase();
  return products.filter(({ name, ean, externCode, externName }) =>
    [name, ean, externCode, externName].some((field) => field.toLowerCase().includes(wanted)),
  );
}
