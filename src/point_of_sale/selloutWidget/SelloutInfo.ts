import { z } from 'zod';
import { dateText } from '@/services/dates/dateText';

/** One figure of how a shop sells; the service has already written its sign, currency or percent. */
const selloutIndicator = z.object({
  description: z
    .string()
    .nullish()
    .transform((text) => text ?? ''),
  value: z.union([z.string(), z.number()]).nullish(),
  order: z.number().optional().catch(undefined),
});

export const selloutInfo = z
  .object({
    lastSalesDate: dateText,
    indicators: z.array(selloutIndicator).nullish(),
  })
  .nullish();

export type SelloutIndicator = z.infer<typeof selloutIndicator>;
export type SelloutInfo = NonNullable<z.infer<typeof selloutInfo>>;
