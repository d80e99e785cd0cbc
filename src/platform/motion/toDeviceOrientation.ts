import type { DeviceOrientation, Vector } from '@/platform/motion/MotionSource';

/** A phone lies flat if at least this part of gravity goes through its glass. */
const LYING = 0.9;
/** A phone that lay flat stays flat down to this part, so that a trembling hand changes nothing. */
const STILL_LYING = 0.87;
/**
 * How many times more one edge has to point down than the other: between two positions nothing
 * changes.
 */
const CLEAR = 1.2;

/** The phone's orientation by its gravity. Between two orientations the previous one stays. */
export function toDeviceOrientation(
  { x, y, z }: Vector,
  previous: DeviceOrientation = 'UNKNOWN',
): DeviceOrientation {
  'worklet';
  const length = Math.hypot(x, y, z);
  if (!length) return 'UNKNOWN';
  const wasLying = previous.startsWith('FACE');
  if (Math.abs(z) / length >= (wasLying ? STILL_LYING : LYING)) {
    return z < 0 ? 'FACE-UP' : 'FACE-DOWN';
  }
  const [across, along] = [Math.abs(x), Math.abs(y)];
  const isBetween = Math.max(across, along) < Math.min(across, along) * CLEAR;
  if (isBetween && previous !== 'UNKNOWN' && !wasLying) return previous;
  if (across > along) return x < 0 ? 'LANDSCAPE-LEFT' : 'LANDSCAPE-RIGHT';
  return y < 0 ? 'PORTRAIT' : 'PORTRAIT-UPSIDEDOWN';
}
