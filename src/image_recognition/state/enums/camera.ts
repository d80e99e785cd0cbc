/** The lenses of the back camera. */
export const CameraPhysicalDevice = {
  ULTRA_WIDE: 'ultra-wide-angle-camera',
  WIDE: 'wide-angle-camera',
} as const;

export type CameraPhysicalDevice = (typeof CameraPhysicalDevice)[keyof typeof CameraPhysicalDevice];

export const CameraPositions = {
  BACK: 'back',
  FRONT: 'front',
  EXTERNAL: 'external',
} as const;

export type CameraPositions = (typeof CameraPositions)[keyof typeof CameraPositions];

export const PhotoQualityBalance = {
  QUALITY: 'quality',
  SPEED: 'speed',
  BALANCED: 'balanced',
} as const;

export type PhotoQualityBalance = (typeof PhotoQualityBalance)[keyof typeof PhotoQualityBalance];

export const ImageResizeModes = {
  CONTAIN: 'contain',
  COVER: 'cover',
  STRETCH: 'stretch',
} as const;

export type ImageResizeModes = (typeof ImageResizeModes)[keyof typeof ImageResizeModes];

/** The zoom factors by name, and the names by factor. */
export const ZoomFactor = {
  ZOOM_0_5X: 0.5,
  ZOOM_1X: 1,
  0.5: 'ZOOM_0_5X',
  1: 'ZOOM_1X',
} as const;

export type ZoomFactor = (typeof ZoomFactor)['ZOOM_0_5X' | 'ZOOM_1X'];

export const ZOOM_OPTIONS = [
  { label: '0.5', selectedLabel: '0.5x', value: ZoomFactor.ZOOM_0_5X },
  { label: '1', selectedLabel: '1x', value: ZoomFactor.ZOOM_1X },
] as const;

export const ZOOM_FACTOR_TO_DEVICE = {
  [ZoomFactor.ZOOM_0_5X]: CameraPhysicalDevice.ULTRA_WIDE,
  [ZoomFactor.ZOOM_1X]: CameraPhysicalDevice.WIDE,
} as const;

/** How long the 0.5 option carries its badge after the phone's ultra-wide lens was first seen. */
export const BADGE_DISPLAY_DAYS = 7;

export const RI_CAMERA_BADGE_ALERT_LABEL = '!';

const names = {
  PORTRAIT: 'PORTRAIT',
  PORTRAIT_UPSIDEDOWN: 'PORTRAIT-UPSIDEDOWN',
  LANDSCAPE_LEFT: 'LANDSCAPE-LEFT',
  LANDSCAPE_RIGHT: 'LANDSCAPE-RIGHT',
  FACE_UP: 'FACE-UP',
  FACE_DOWN: 'FACE-DOWN',
  UNKNOWN: 'UNKNOWN',
} as const;

/** The orientations by name, and the names by orientation. */
export const ScreenOrientation = {
  ...names,
  'PORTRAIT-UPSIDEDOWN': 'PORTRAIT_UPSIDEDOWN',
  'LANDSCAPE-LEFT': 'LANDSCAPE_LEFT',
  'LANDSCAPE-RIGHT': 'LANDSCAPE_RIGHT',
  'FACE-UP': 'FACE_UP',
  'FACE-DOWN': 'FACE_DOWN',
} as const;

export type ScreenOrientation = (typeof names)[keyof typeof names];

/** How the phone is held over a chest freezer, according to the motion sensors. */
export const SensorOrientation = {
  UNKNOWN: 'unknown',
  NOT_AVAILABLE: 'not_available',
  LANDSCAPE_RIGHT: 'landscape_right',
  LANDSCAPE_LEFT: 'landscape_left',
  OTHER_POSITION: 'other_position',
} as const;

export type SensorOrientation = (typeof SensorOrientation)[keyof typeof SensorOrientation];

/** The side to which the phone was turned for a landscape photo. */
export const Landscape = {
  LEFT: 'LEFT',
  RIGHT: 'RIGHT',
} as const;

export type Landscape = (typeof Landscape)[keyof typeof Landscape];
