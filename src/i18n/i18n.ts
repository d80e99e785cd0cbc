import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { fallbackLng, getCurrentLanguageCode, getCurrentLanguageTag } from '@/i18n/language';
import { translations } from '@/i18n/translations';
import { locales } from '@/platform/locales';

/** Translates a key: `i18n.t(Resources.X)`; components use `useTranslation()` instead. */
export const i18n = createInstance();

locales.observe(() => i18n.changeLanguage(getCurrentLanguageCode()));

i18n.use(initReactI18next).init({
  resources: translations,
  lng: getCurrentLanguageTag(),
  fallbackLng,
  compatibilityJSON: 'v3',
  // Screens also look up names that a server sent: a name that is no key must come back unchanged.
  keySeparator: false,
  nsSeparator: false,
  parseMissingKeyHandler: (key, defaultText) => defaultText ?? key,
  interpolation: { escapeValue: false },
  // Texts are added later only when a developer changes them.
  react: { useSuspense: false, bindI18nStore: 'added' },
});
