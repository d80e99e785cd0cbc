import { isValid } from 'date-fns/isValid';
import { z } from 'zod';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';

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
    // To write an unreadable date would take the shop's whole home down.
    lastSalesDate: z
      .string()
      .refine((text) => isValid(parseDateStringRespectingTime(text)))
      .optional()
      .catch(undefined),
    indicators: z.array(selloutIndicator).nullish(),
  })
  .nullish();

export type SelloutIndicator = z.infer<typeof selloutIndicator>;
export type SelloutInfo = NonNullable<z.infer<typeof selloutInfo>>;
