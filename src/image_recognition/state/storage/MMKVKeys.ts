export const MMKVKeys = {
  /** The promoter has gone forward through the onboarding. */
  ONBOARDING_SEEN_KEY: 'imagerecognition.onboarding.seen.key',
  /** The user has opened image recognition; without it no survey is synced. */
  HAS_IR_ACCESS: 'imagerecognition.splash.hasIrAccess.key',
  USER_DISABLED_FREEZER_ACCELEROMETER: 'imagerecognition.userDisabledFreezerAccelerometer.key',
  /** The phone's ultra-wide lens, or its lack, has been reported. */
  ULTRA_WIDE_CHECKED_KEY: 'imagerecognition.camera.checkedForUltraWide.key',
  /** When the ultra-wide lens was first seen, in milliseconds since the epoch. */
  ZOOM_OPTION_BADGE: 'imagerecognition.camera.zoomOptionBadge.key',
  /** What older versions of the app wrote instead of `ULTRA_WIDE_CHECKED_KEY`. */
  ULTRA_WIDE_CHECKED_OLD_KEY: 'CHECKED_FOR_ULTRA_WIDE_ZOOM',
  /** The image-recognition screens are open and the app is active. */
  IR_MODULE_RUNNING: 'imagerecognition.navigation.irModuleRunning',
  IR_LAST_KNOWN_APP_STATE: 'imagerecognition.navigation.lastKnownAppState',
  /** Where the photos of a survey came from, until its finishing has ended. */
  IR_FINISHING_SURVEY: 'imagerecognition.survey.finishing',
  /** The last dashboard of the promoter's photos, its history, and whose they are. */
  DASH_DATA: 'imagerecognition.dashData.key',
  HISTORY_DATA: 'imagerecognition.historyData.key',
  DASH_DATA_USER: 'imagerecognition.dashDataUser.key',
  /** Belongs to `runOnce`. */
  IR_DEVICE_EVALUATION: 'imagerecognition.deviceEvaluation',
} as const;
