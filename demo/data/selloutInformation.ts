import { formatPrice } from './formatPrice';
import { getDay } from './perfectStore/scoreDays';

/** The sell-out figures of point of sale 7, the only one with any. */
export const selloutInformation = {
  lastSalesDate: getDay(1),
  indicators: [
    { order: 1, description: 'Average ticket', value: formatPrice(64.9) },
    { order: 2, description: 'Revenue of the week', value: formatPrice(13_480) },
    { order: 3, description: 'Compared with the week before', value: '96%' },
    { order: 4, description: 'Products without stock', value: 3 },
  ],
};
