import type { PhoneLocale } from '@/platform/browserPhone';

/** The device's settings of language and country. */
export interface LocaleSource {
  /** The preferred languages, best first; may be empty. */
  getLocales(): PhoneLocale[];
  getCountry(): string;
  /** Calls the listener at each change, as long as the process lives. */
  observe(listener: () => void): void;
}
