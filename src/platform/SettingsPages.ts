/** Opens pages of the system's settings. */
export interface SettingsPages {
  /**
   * Opens the choice of Wi-Fi networks; on iOS the app's own page, because no app may open that
   * one.
   */
  openWifi(): Promise<void>;
}
