import { format } from 'date-fns/format';

export const now = (): Date => new Date();

export const nowFormatted = (): string => format(now(), 'yyyy-MM-dd-HH-mm-ss');

/** The device's day; whoever needs the day that the host trusts compares with `compareDateWithToday`. */
export const getTodayDate = (): string => format(now(), 'yyyy-MM-dd');
