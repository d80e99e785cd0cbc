import type { SharedValue } from 'react-native-reanimated';

/** Along the phone's short edge, its long edge and through its glass. */
export interface Vector {
  x: number;
  y: number;
  z: number;
}

/**
 * Where down is, in the phone's own axes whatever the interface does, at any length: (0, −1, 0) for
 * a phone held upright, x below 0 with its top to the left. All zero: the phone can't tell.
 */
export type UseGravity = () => Readonly<Pick<SharedValue<Vector>, 'value' | 'get'>>;

/** Landscape left: the phone's top points to the left. */
export type DeviceOrientation =
  | 'PORTRAIT'
  | 'PORTRAIT-UPSIDEDOWN'
  | 'LANDSCAPE-LEFT'
  | 'LANDSCAPE-RIGHT'
  | 'FACE-UP'
  | 'FACE-DOWN'
  | 'UNKNOWN';

/** How the phone is held, also while the interface is locked. */
export type UseDeviceOrientation = () => DeviceOrientation;

export type LockInterface = (orientation: 'PORTRAIT' | 'LANDSCAPE-LEFT') => Promise<void>;
