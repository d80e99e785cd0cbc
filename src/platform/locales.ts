import { getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';
import type { LocaleSource } from '@/platform/LocaleSource';

export const locales: LocaleSource = {
  getLocales: () => getBrowserPhone().locales,
  getCountry: () => getBrowserPhone().country,
  observe: (listener) => {
    observeBrowserPhone(listener);
  },
};
