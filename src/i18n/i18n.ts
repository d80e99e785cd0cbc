import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { fallbackLng, getCurrentLanguageCode, getCurrentLanguageTag } from '@/i18n/language';
import { TranslationTableDe } from '@/i18n/tables/de';
import { TranslationTableEn } from '@/i18n/tables/en';
import { TranslationTableEs } from '@/i18n/tables/es';
import { TranslationTableFr } from '@/i18n/tables/fr';
import { TranslationTablePt } from '@/i18n/tables/pt';
import { locales } from '@/platform/locales';

/** Translates a key: `i18n.t(Resources.X)`; components use `useTranslation()` instead. */
export const i18n = createInstance();

locales.observe(() => i18n.changeLanguage(getCurrentLanguageCode()));

i18n.use(initReactI18next).init({
  resources: {
    en: { translation: TranslationTableEn },
    pt: { translation: TranslationTablePt },
    es: { translation: TranslationTableEs },
    fr: { translation: TranslationTableFr },
    de: { translation: TranslationTableDe },
  },
  lng: getCurrentLanguageTag(),
  fallbackLng,
  compatibilityJSON: 'v3',
  // Screens also look up names that a server sent: a name that is no key must come back unchanged.
  keySeparator: false,
  nsSeparator: false,
  parseMissingKeyHandler: (key, defaultText) => defaultText ?? key,
  interpolation: { escapeValue: false },
  react: { useSuspense: false },
});
