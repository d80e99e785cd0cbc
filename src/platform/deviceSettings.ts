import { changeBrowserPhone } from '@/platform/browserPhone';
import type { SettingsPages } from '@/platform/SettingsPages';

export const deviceSettings: SettingsPages = {
  openWifi: async () => changeBrowserPhone({ shownSettings: 'wifi' }),
};
