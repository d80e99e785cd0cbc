/** Pages of the system's settings. */
export interface SettingsPages {
  /** Where a Wi-Fi network is chosen; on iOS the app's own page, since no way leads to that one. */
  openWifi(): Promise<void>;
}
