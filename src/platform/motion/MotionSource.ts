import type { SharedValue } from 'react-native-reanimated';

/**
 * The axes run along the phone's short edge (x), along its long edge (y) and through its glass (z).
 */
export interface Vector {
  x: number;
  y: number;
  z: number;
}

/**
 * A vector of any length that points down, in the phone's own axes: (0, −1, 0) for
 * a phone held upright, x below 0 if its top points to the left. All zero if the phone has no sensor.
 */
export type UseGravity = () => Readonly<Pick<SharedValue<Vector>, 'value' | 'get'>>;

/** In LANDSCAPE_LEFT the phone's top points to the left. */
export type DeviceOrientation =
  | 'PORTRAIT'
  | 'PORTRAIT-UPSIDEDOWN'
  | 'LANDSCAPE-LEFT'
  | 'LANDSCAPE-RIGHT'
  | 'FACE-UP'
  | 'FACE-DOWN'
  | 'UNKNOWN';

/** How the phone is held, even if the interface is locked in one orientation. */
export type UseDeviceOrientation = () => DeviceOrientation;

export type LockInterface = (orientation: 'PORTRAIT' | 'LANDSCAPE-LEFT') => Promise<void>;
