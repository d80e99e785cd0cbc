import { format } from 'date-fns/format';

export const now = (): Date => new Date();

export const nowFormatted = (): string => format(now(), 'yyyy-MM-dd-HH-mm-ss');

/** The day by the device's clock, which may be wrong; `compareDateWithToday` asks the host. */
export const getTodayDate = (): string => format(now(), 'yyyy-MM-dd');
