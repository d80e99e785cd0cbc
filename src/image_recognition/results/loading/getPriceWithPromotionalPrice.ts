import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';

type Price = number | null | undefined;

/**
 * What a product's price tags say. Where promotional prices have a field of their own and there is
 * room for only one regular price, the lowest of several counts as the promotional one.
 */
export function getPriceWithPromotionalPrice(
  price: Price,
  prices?: number[] | null,
): { prices: number[]; promotionalPrice?: number } {
  const found = _getPriceValue(price, prices);
  const { isPromotionalTagsEnabled, shouldShowMultiplePrices } = resultScreenConfig.get();
  if (!isPromotionalTagsEnabled || shouldShowMultiplePrices || found.length < 2) {
    return { prices: found };
  }
  return { prices: [Math.max(...found)], promotionalPrice: Math.min(...found) };
}

export function _getPriceValue(price: Price, prices?: number[] | null): number[] {
  if (prices && prices.length > 0) return prices;
  return price == null ? [] : [price];
}
