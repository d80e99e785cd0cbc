/** How the motion sensors say the phone is held over a chest freezer. */
export const SensorOrientation = {
  UNKNOWN: 'unknown',
  NOT_AVAILABLE: 'not_available',
  LANDSCAPE_RIGHT: 'landscape_right',
  LANDSCAPE_LEFT: 'landscape_left',
  OTHER_POSITION: 'other_position',
} as const;

export type SensorOrientation = (typeof SensorOrientation)[keyof typeof SensorOrientation];
