import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';

type PriceValues = Pick<ResultFormValues, 'prices' | 'priceTagType'>;

/** A promotion takes something off the first regular price. */
export const hasRegularPrice = ({ prices }: Pick<PriceValues, 'prices'>): boolean =>
  !!prices[0]?.item;

/** Whether there is a promotion to give the price of. */
export const isPromotionalPriceShown = (values: PriceValues): boolean =>
  hasRegularPrice(values) && !!values.priceTagType;
