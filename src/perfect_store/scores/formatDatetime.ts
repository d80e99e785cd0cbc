import { isValid } from 'date-fns/isValid';
import { AppLanguageCodes, getCurrentLanguageCode } from '@/i18n/language';
import { formatLocale } from '@/services/dates/formatLocale';

/** The day with its weekday; empty for a date that can't be read. */
export function formatDatetime(
  date: Date,
  languageCode = getCurrentLanguageCode(),
  short = false,
): string {
  if (!isValid(date)) return '';
  const month = short ? 'LLL' : 'LLLL';
  const pattern =
    languageCode === AppLanguageCodes.PT ? `dd 'de' ${month} '|' eeee` : `${month} dd '|' eeee`;
  return formatLocale(date, pattern, languageCode);
}

/** A period as two short dates; a date that can't be read is left out. */
export function formatPeriodDatetime(
  start: Date,
  end: Date,
  languageCode = getCurrentLanguageCode(),
): string {
  const pattern = languageCode === AppLanguageCodes.PT ? 'dd/MM/yy' : 'MM/dd/yy';
  return [start, end]
    .filter(isValid)
    .map((date) => formatLocale(date, pattern, languageCode))
    .join(' - ');
}
