import { Language } from '@/image_recognition/state/language/Language';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { locales } from '@/platform/locales';

/** The promoter's language, or else the device's; undefined when `Language` doesn't have it. */
export function getPreferredLanguage(): Language | undefined {
  try {
    const tag = userParams.get()?.locale ?? locales.getLocales()[0].languageTag;
    return Language[tag.replace('-', '_').toUpperCase() as keyof typeof Language];
  } catch {
    // A device can have no locale, and the host's configuration can hold anything.
    return Language.PT_BR;
  }
}
