import { type Currency, getCurrency } from '@/image_recognition/state/language/getCurrency';
import {
  getNumberFormatSettings,
  type NumberFormatSettings,
} from '@/image_recognition/state/language/getNumberFormatSettings';
import { getPreferredLanguage } from '@/image_recognition/state/language/getPreferredLanguage';
import { Language } from '@/image_recognition/state/language/Language';

export interface LanguageConfiguration {
  language?: Language;
  currency: Currency;
  numberFormatSettings: NumberFormatSettings;
}

const configure = (language?: Language): LanguageConfiguration => ({
  language,
  currency: getCurrency(language),
  numberFormatSettings: getNumberFormatSettings(language),
});

export const DEFAULT_LANGUAGE_CONFIG = configure(Language.PT_BR);

/** The current user's formats for prices and measures. */
export const getLanguageConfigurations = (): LanguageConfiguration =>
  configure(getPreferredLanguage());
