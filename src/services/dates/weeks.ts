import { addDays } from 'date-fns/addDays';
import { now } from '@/services/dates/now';

export interface Week {
  /** The week's Sunday, at the time of day of the given date. */
  startOfWeek: Date;
  /** The week's Saturday, at the same time of day. */
  endOfWeek: Date;
}

export function getStartAndEndOfWeek(date: Date = now()): Week {
  const weekday = date.getDay();
  return { startOfWeek: addDays(date, -weekday), endOfWeek: addDays(date, 6 - weekday) };
}

export const getPreviousWeekStartAndEnd = (date: Date = now()): Week =>
  getStartAndEndOfWeek(addDays(date, -7));
