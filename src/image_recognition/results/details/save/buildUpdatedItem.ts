import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import {
  getPromotionalPriceValue,
  getPromotionalTypeValue,
} from '@/image_recognition/results/details/values/promotionValues';
import { getPresenceFieldByLabel } from '@/image_recognition/state/results/presence/getPresenceField';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { now } from '@/services/dates/now';

/** A product that is out of stock takes up no space, also where the promoter couldn't say so. */
const NO_SPACE: Partial<ResultItem> = {
  presenceShelf: false,
  facing: 0,
  facingCm: 0,
  facingLinear: 0,
  presencePallet: false,
  facingPallet: 0,
  facingCmPallet: 0,
  facingLinearPallet: 0,
  presenceTotal: false,
  facingTotal: 0,
  facingCmTotal: 0,
  facingLinearTotal: 0,
};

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
