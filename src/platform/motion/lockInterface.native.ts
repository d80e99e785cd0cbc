import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { LockInterface } from '@/platform/motion/MotionSource';

/** The library's "left" is the side of the home button, ours the side of the phone's top. */
const LOCKS = {
  PORTRAIT: OrientationLock.PORTRAIT_UP,
  'LANDSCAPE-LEFT': OrientationLock.LANDSCAPE_RIGHT,
};

export const lockInterface: LockInterface = (orientation) => lockAsync(LOCKS[orientation]);
