const names = {
  PORTRAIT: 'PORTRAIT',
  PORTRAIT_UPSIDEDOWN: 'PORTRAIT-UPSIDEDOWN',
  LANDSCAPE_LEFT: 'LANDSCAPE-LEFT',
  LANDSCAPE_RIGHT: 'LANDSCAPE-RIGHT',
  FACE_UP: 'FACE-UP',
  FACE_DOWN: 'FACE-DOWN',
  UNKNOWN: 'UNKNOWN',
} as const;

/** Also answers the name of each value. */
export const ScreenOrientation = {
  ...names,
  'PORTRAIT-UPSIDEDOWN': 'PORTRAIT_UPSIDEDOWN',
  'LANDSCAPE-LEFT': 'LANDSCAPE_LEFT',
  'LANDSCAPE-RIGHT': 'LANDSCAPE_RIGHT',
  'FACE-UP': 'FACE_UP',
  'FACE-DOWN': 'FACE_DOWN',
} as const;

export type ScreenOrientation = (typeof names)[keyof typeof names];
