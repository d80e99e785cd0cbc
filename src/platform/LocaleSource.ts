import type { PhoneLocale } from '@/platform/browserPhone';

/** What the device says about the user's languages. */
export interface LocaleSource {
  /** The preferred languages, best first; may be empty. */
  getLocales(): PhoneLocale[];
  getCountry(): string;
  /** For the life of the process: nobody ever stops following the device's language. */
  observe(listener: () => void): void;
}
