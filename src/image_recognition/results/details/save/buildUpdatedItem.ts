import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import {
  getPromotionalPriceValue,
  getPromotionalTypeValue,
} from '@/image_recognition/results/details/values/promotionValues';
import { NO_SPACE } from '@/image_recognition/results/edits/NO_SPACE';
import { getPresenceFieldByLabel } from '@/image_recognition/state/results/presence/getPresenceField';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { now } from '@/services/dates/now';

/** The item as the promoter corrected it. */
export function buildUpdatedItem(item: ResultItem, values: ResultFormValues): ResultItem {
  const { prices, priceTagType, promotionalPrice, ...fields } = values;
  const given = Object.entries(fields).filter(([, value]) => value != null);
  const regularPrices = prices.flatMap(({ item: price }) => price ?? []);
  // A promotion takes something off a regular price.
  const hasPrice = regularPrices.length > 0;

  return {
    ...item,
    ...Object.fromEntries(given),
    ...(getPresenceFieldByLabel(values.status).isPresent ? undefined : NO_SPACE),
    prices: regularPrices,
    priceTagType: hasPrice ? getPromotionalTypeValue(priceTagType) : undefined,
    promotionalPrice: hasPrice
      ? getPromotionalPriceValue(priceTagType, promotionalPrice)
      : undefined,
    lastUpdated: now().getTime(),
  };
}
