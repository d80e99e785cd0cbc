import { z } from 'zod';
import { dateText } from '@/services/dates/dateText';
import { text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

/** A sell-out figure; its `value` already contains the sign, currency or percent. */
const selloutIndicator = z.object({
  description: text,
  value: z.union([z.string(), z.number()]).nullish().catch(undefined),
});

export const selloutInfo = z
  .object({ lastSalesDate: dateText, indicators: listOf(selloutIndicator) })
  .nullish();

export type SelloutInfo = NonNullable<z.infer<typeof selloutInfo>>;
