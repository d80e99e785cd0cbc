import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { AppLanguageCodes, getCurrentLanguageCode } from '@/i18n/language';
import { formatLocale } from '@/services/dates/formatLocale';

/** Empty for a text that is no date. */
function format(text: string, pattern: string, languageCode?: string): string {
  const date = parseISO(text);
  return isValid(date) ? formatLocale(date, pattern, languageCode) : '';
}

/** The day without its year, which stands over the section. */
export const formatDatetime = (date: string, languageCode = getCurrentLanguageCode()): string =>
  format(date, languageCode === AppLanguageCodes.PT ? "dd 'de' LLLL" : 'LLLL dd', languageCode);

export const formatConsolidatedDatetime = (start: string, end: string): string =>
  [start, end]
    .map((day) => format(day, 'dd/MMM'))
    .filter(Boolean)
    .join(' - ');
