import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import type { DeviceOrientation } from '@/platform/motion/MotionSource';

const ORIENTATIONS: Record<DeviceOrientation, ScreenOrientation> = {
  PORTRAIT: ScreenOrientation.PORTRAIT,
  'PORTRAIT-UPSIDEDOWN': ScreenOrientation.PORTRAIT_UPSIDEDOWN,
  'LANDSCAPE-LEFT': ScreenOrientation.LANDSCAPE_LEFT,
  'LANDSCAPE-RIGHT': ScreenOrientation.LANDSCAPE_RIGHT,
  'FACE-UP': ScreenOrientation.FACE_UP,
  'FACE-DOWN': ScreenOrientation.FACE_DOWN,
  UNKNOWN: ScreenOrientation.UNKNOWN,
};

/** Translates the device's name for how the phone is held into that of image recognition. */
export const parseOrientationTypeToCameraModeType = (
  orientation: DeviceOrientation,
): ScreenOrientation | undefined => ORIENTATIONS[orientation];
