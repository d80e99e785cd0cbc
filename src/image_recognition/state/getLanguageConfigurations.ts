import { getCurrentLanguageTag } from '@/i18n/language';

const SUPPORTED_LANGUAGES = [
  'de-DE',
  'en-US',
  'es-MX',
  'es-ES',
  'fr-FR',
  'pt-BR',
  'es-AR',
  'es-BO',
  'es-CL',
  'es-CO',
];

/** The language in which the services answer; nothing when they don't speak the device's. */
export function getLanguageConfigurations(): { language: string | undefined } {
  const tag = getCurrentLanguageTag().toLowerCase();
  return { language: SUPPORTED_LANGUAGES.find((language) => language.toLowerCase() === tag) };
}
