import type { LockInterface } from '@/platform/MotionSource';

/** A page doesn't turn with the phone that it plays. */
export const lockInterface: LockInterface = async () => {};
