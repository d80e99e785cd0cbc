import type { DeviceOrientation, Vector } from '@/platform/MotionSource';

/** From here on, of 1, a phone counts as lying. */
const LYING = 0.9;
/** By how much one edge has to point down more than the other, so that a phone between two doesn't flicker. */
const CLEAR = 1.2;

/** How a phone is held whose gravity is known; one between two positions keeps the one it had. */
export function toDeviceOrientation(
  { x, y, z }: Vector,
  previous: DeviceOrientation = 'UNKNOWN',
): DeviceOrientation {
  'worklet';
  const length = Math.hypot(x, y, z);
  if (!length) return 'UNKNOWN';
  if (Math.abs(z) / length > LYING) return z < 0 ? 'FACE-UP' : 'FACE-DOWN';
  const [across, along] = [Math.abs(x), Math.abs(y)];
  const isBetween = Math.max(across, along) < Math.min(across, along) * CLEAR;
  if (isBetween && previous !== 'UNKNOWN' && !previous.startsWith('FACE')) return previous;
  if (across > along) return x < 0 ? 'LANDSCAPE-LEFT' : 'LANDSCAPE-RIGHT';
  return y < 0 ? 'PORTRAIT' : 'PORTRAIT-UPSIDEDOWN';
}
