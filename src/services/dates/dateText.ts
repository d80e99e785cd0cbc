import { isValid } from 'date-fns/isValid';
import { z } from 'zod';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';

/** A date sent by a service, or undefined for any other text, which would crash a formatter. */
export const dateText = z
  .string()
  .refine((text) => isValid(parseDateStringRespectingTime(text)))
  .optional()
  .catch(undefined);
