import { Linking } from 'react-native';
import { isAndroid } from '@/platform/os';
import type { SettingsPages } from '@/platform/SettingsPages';

export const deviceSettings: SettingsPages = {
  openWifi: () =>
    isAndroid() ? Linking.sendIntent('android.settings.WIFI_SETTINGS') : Linking.openSettings(),
};
