import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { getCurrentLanguageCode } from '@/i18n/language';
import { formatLocale } from '@/services/dates/formatLocale';

/** Empty for a date that is missing or unreadable; English has the month first. */
export function formatDatetime(
  date: string | null | undefined,
  languageCode = getCurrentLanguageCode(),
): string {
  // A bare date is that day here, too, not the evening before it.
  const day = parseISO(date ?? '');
  if (!isValid(day)) return '';
  return formatLocale(day, languageCode === 'en' ? 'MM/dd/yy' : 'dd/MM/yyyy', languageCode);
}

export function formatDateRange(start?: string | null, end?: string | null): string {
  const formattedEnd = formatDatetime(end);
  return formatDatetime(start) + (formattedEnd && ` - ${formattedEnd}`);
}
