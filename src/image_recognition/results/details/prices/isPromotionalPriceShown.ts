import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';

type PriceValues = Pick<ResultFormValues, 'prices' | 'priceTagType'>;

/** Whether there is a regular price, without which there is no promotion. */
export const hasRegularPrice = ({ prices }: Pick<PriceValues, 'prices'>): boolean =>
  !!prices[0]?.item;

/** Whether a promotion is chosen, so that its price is needed. */
export const isPromotionalPriceShown = (values: PriceValues): boolean =>
  hasRegularPrice(values) && !!values.priceTagType;
