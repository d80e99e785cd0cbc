import { compareAsc } from 'date-fns/compareAsc';
import { startOfDay } from 'date-fns/startOfDay';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';
import { CheckIn } from '@/services/host/CheckIn';

/** -1, 0 or 1: the date is before, on or after today, as the host (not the device) knows it. */
export async function compareDateWithToday(date: Date | string): Promise<number> {
  const today = parseDateStringRespectingTime(await CheckIn.getRealDateISO8601());
  const day = typeof date === 'string' ? parseDateStringRespectingTime(date) : date;
  return compareAsc(startOfDay(day), startOfDay(today));
}

export const isDateSameToday = async (date: Date | string): Promise<boolean> =>
  (await compareDateWithToday(date)) === 0;

export const isDateBeforeToday = async (date: Date | string): Promise<boolean> =>
  (await compareDateWithToday(date)) === -1;

export const isDateAfterToday = async (date: Date | string): Promise<boolean> =>
  (await compareDateWithToday(date)) === 1;
