import { isValid } from 'date-fns/isValid';
import { AppLanguageCodes, getCurrentLanguageCode } from '@/i18n/language';
import { formatLocale } from '@/services/dates/formatLocale';

/** A day with its time, such as that of the last connection; empty for what is no date. */
export function formatDatetime(date: Date, languageCode = getCurrentLanguageCode()): string {
  if (!isValid(date)) return '';
  const isPortuguese = languageCode === AppLanguageCodes.PT;
  const pattern = isPortuguese ? "dd 'de' LLLL 'às' HH:mm 'horas'" : 'LLLL dd, h:mm aaa';
  return formatLocale(date, pattern, languageCode);
}
