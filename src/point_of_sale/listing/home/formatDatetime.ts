import { AppLanguageCodes, getCurrentLanguageCode } from '@/i18n/language';
import { formatLocale } from '@/services/dates/formatLocale';

export function formatDatetime(date: Date, languageCode = getCurrentLanguageCode()): string {
  const day = languageCode === AppLanguageCodes.EN ? 'MM/dd/yyyy' : 'dd/MM/yyyy';
  return formatLocale(date, `${day} HH:mm:ss`, languageCode);
}
