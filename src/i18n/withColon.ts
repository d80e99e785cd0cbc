import { i18n } from '@/i18n/i18n';

/** A label with its colon. French puts a blank before the colon, at which no line may break. */
export const withColon = (label: string): string =>
  i18n.resolvedLanguage === 'fr' ? `${label}\u00a0:` : `${label}:`;
