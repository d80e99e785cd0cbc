import { isValid } from 'date-fns/isValid';
import { z } from 'zod';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';

/** A service's date, if it has sent one: to write anything else would take the screen down. */
export const dateText = z
  .string()
  .refine((text) => isValid(parseDateStringRespectingTime(text)))
  .optional()
  .catch(undefined);
