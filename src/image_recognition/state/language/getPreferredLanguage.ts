import { Language } from '@/image_recognition/state/language/Language';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { locales } from '@/platform/locales';

/** The promoter's language, else the device's; nothing when it has no formats of its own. */
export function getPreferredLanguage(): Language | undefined {
  try {
    const tag = userParams.get()?.locale ?? locales.getLocales()[0].languageTag;
    return Language[tag.replace('-', '_').toUpperCase() as keyof typeof Language];
  } catch {
    // A device can have no locale, and nobody has checked the one that the host configured.
    return Language.PT_BR;
  }
}
