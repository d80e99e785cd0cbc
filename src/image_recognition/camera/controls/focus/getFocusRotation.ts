import type {
  GestureAxis,
  GestureDirection,
} from '@/image_recognition/camera/controls/focus/useExposureSlider';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';

interface FocusRotation {
  /** The rotation in radians. */
  angle: number;
  rotation: string;
  gestureAxis: GestureAxis;
  gestureDirection: GestureDirection;
}

const UPRIGHT: FocusRotation = {
  angle: 0,
  rotation: '0deg',
  gestureAxis: 'y',
  gestureDirection: 1,
};

const ROTATIONS: Partial<Record<ScreenOrientation, FocusRotation>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: {
    angle: Math.PI / 2,
    rotation: '90deg',
    gestureAxis: 'x',
    gestureDirection: -1,
  },
  [ScreenOrientation.LANDSCAPE_RIGHT]: {
    angle: -Math.PI / 2,
    rotation: '-90deg',
    gestureAxis: 'x',
    gestureDirection: 1,
  },
  [ScreenOrientation.PORTRAIT_UPSIDEDOWN]: {
    angle: Math.PI,
    rotation: '180deg',
    gestureAxis: 'y',
    gestureDirection: -1,
  },
};

/** How the focus controls are rotated with the phone, because the screen itself stays upright. */
export const getFocusRotation = (orientation: ScreenOrientation): FocusRotation =>
  ROTATIONS[orientation] ?? UPRIGHT;
