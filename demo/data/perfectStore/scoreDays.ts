import { differenceInCalendarDays, format, isValid, parseISO, subDays } from 'date-fns';

const VISIT_HOUR = 9;

/** A day counted from today, so that the sample visits are always recent. */
export const getDay = (daysAgo: number): string =>
  format(subDays(new Date(), daysAgo), 'yyyy-MM-dd');

export function getVisit(daysAgo: number): string {
  const visit = subDays(new Date(), daysAgo).setHours(VISIT_HOUR, 30, 0, 0);
  return format(visit, "yyyy-MM-dd'T'HH:mm:ssxxx");
}

/** Undefined for an invalid date, such as one whose "+" was lost because it wasn't encoded. */
export function countDaysAgo(date: string): number | undefined {
  const day = parseISO(date);
  return isValid(day) ? differenceInCalendarDays(new Date(), day) : undefined;
}

/** The days of a consolidated period, counted back from its end. */
export const consolidatedDays = [0, 1, 2, 3];

/** The consolidated period that ended `daysAgo` days ago. */
export const getPeriod = (daysAgo: number): string =>
  [consolidatedDays.length - 1, 0]
    .map((day) => format(subDays(new Date(), daysAgo + day), 'dd/MM/yyyy'))
    .join(' - ');
