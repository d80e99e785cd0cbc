import type { LockInterface } from '@/platform/motion/MotionSource';

/** Does nothing: a browser's page doesn't turn with the phone that it plays. */
export const lockInterface: LockInterface = async () => {};
