import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';
import type { LocaleSource } from '@/platform/LocaleSource';

const readTags = () =>
  getLocales()
    .map(({ languageTag }) => languageTag)
    .join();

export const locales: LocaleSource = {
  getLocales: () =>
    getLocales().flatMap(({ languageCode, languageTag }) =>
      languageCode ? [{ languageCode, languageTag }] : [],
    ),
  getCountry: () => getLocales()[0]?.regionCode ?? '',
  // Outside components the library reports no change. The user changes the language in the phone's
  // settings, so coming back from there is the moment to look.
  observe: (listener) => {
    let knownTags = readTags();
    AppState.addEventListener('change', (state) => {
      const tags = readTags();
      if (state !== 'active' || tags === knownTags) return;
      knownTags = tags;
      listener();
    });
  },
};
