import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { LockInterface } from '@/platform/MotionSource';

/** Its sides are those of the home button, ours those of the phone's top. */
const LOCKS = {
  PORTRAIT: OrientationLock.PORTRAIT_UP,
  'LANDSCAPE-LEFT': OrientationLock.LANDSCAPE_RIGHT,
};

export const lockInterface: LockInterface = (orientation) => lockAsync(LOCKS[orientation]);
