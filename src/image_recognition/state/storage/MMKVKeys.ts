export const MMKVKeys = {
  /** Whether the promoter has seen or skipped the onboarding. */
  ONBOARDING_SEEN_KEY: 'imagerecognition.onboarding.seen.key',
  /** Whether image recognition was ever opened; before that no survey is synced. */
  HAS_IR_ACCESS: 'imagerecognition.splash.hasIrAccess.key',
  USER_DISABLED_FREEZER_ACCELEROMETER: 'imagerecognition.userDisabledFreezerAccelerometer.key',
  /** Whether the analytics have been told if the phone has an ultra-wide lens. */
  ULTRA_WIDE_CHECKED_KEY: 'imagerecognition.camera.checkedForUltraWide.key',
  /** When the ultra-wide lens was first seen, in milliseconds since 1970. */
  ZOOM_OPTION_BADGE: 'imagerecognition.camera.zoomOptionBadge.key',
  /** The key that older versions of the app used instead of `ULTRA_WIDE_CHECKED_KEY`. */
  ULTRA_WIDE_CHECKED_OLD_KEY: 'CHECKED_FOR_ULTRA_WIDE_ZOOM',
  /** Whether the image-recognition screens are open and the app is active. */
  IR_MODULE_RUNNING: 'imagerecognition.navigation.irModuleRunning',
  IR_LAST_KNOWN_APP_STATE: 'imagerecognition.navigation.lastKnownAppState',
  /** From where to where the photos of a survey are being moved while it is finished. */
  IR_FINISHING_SURVEY: 'imagerecognition.survey.finishing',
  /** The copy of the last dashboard: its figures, the earlier weeks, and the user whose it is. */
  DASH_DATA: 'imagerecognition.dashData.key',
  HISTORY_DATA: 'imagerecognition.historyData.key',
  DASH_DATA_USER: 'imagerecognition.dashDataUser.key',
  /** Whether the phone was evaluated; set by `runOnce`. */
  IR_DEVICE_EVALUATION: 'imagerecognition.deviceEvaluation',
} as const;
