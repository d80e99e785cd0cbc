import { formatLocale } from '@/services/dates/formatLocale';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';

export const ddMMMyyyyStringFormat = (text: string): string => formatText(text, 'dd MMM yyyy');

export const mmmmmStringFormat = (text: string): string => formatText(text, 'MMMM');

export const ddStringFormat = (text: string): string => formatText(text, 'dd');

/** Starts with a capital, also in languages that write month names in lower case. */
const formatText = (text: string, pattern: string): string =>
  formatLocale(parseDateStringRespectingTime(text), pattern).replace(/[a-z]/i, (firstLetter) =>
    firstLetter.toUpperCase(),
  );
