import { getI18n } from 'react-i18next';
import { TranslationTableDe } from '@/i18n/tables/de';
import { TranslationTableEn } from '@/i18n/tables/en';
import { TranslationTableEs } from '@/i18n/tables/es';
import { TranslationTableFr } from '@/i18n/tables/fr';
import { TranslationTablePt } from '@/i18n/tables/pt';

/** The texts of each language. */
export const translations = {
  en: { translation: TranslationTableEn },
  pt: { translation: TranslationTablePt },
  es: { translation: TranslationTableEs },
  fr: { translation: TranslationTableFr },
  de: { translation: TranslationTableDe },
};

/** Exists only while the bundler's development server runs. */
const { hot } = module as { hot?: { accept(onChange: () => void): void } };

// Without this, a changed text would reload the page, and the open screen would lose its state.
hot?.accept(() => {
  for (const [language, { translation }] of Object.entries(translations)) {
    getI18n().addResourceBundle(language, 'translation', translation, true, true);
  }
});
