import { formatLocale } from '@/services/dates/formatLocale';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';

export const ddMMMyyyyStringFormat = (text: string): string => formatText(text, 'dd MMM yyyy');

export const mmmmmStringFormat = (text: string): string => formatText(text, 'MMMM');

export const ddStringFormat = (text: string): string => formatText(text, 'dd');

/** Some languages write month names in lower case; these texts stand alone. */
const formatText = (text: string, pattern: string): string =>
  formatLocale(parseDateStringRespectingTime(text), pattern).replace(/[a-z]/i, (firstLetter) =>
    firstLetter.toUpperCase(),
  );
