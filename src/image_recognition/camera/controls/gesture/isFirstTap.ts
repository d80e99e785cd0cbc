import type { SharedValue } from 'react-native-reanimated';

/** The second tap of a double tap doesn't focus again. */
const TAP_COOLDOWN_MS = 300;

/** Remembers the tap, unless it follows another one at once. */
export function isFirstTap(lastTap: SharedValue<number>): boolean {
  'worklet';
  const now = Date.now();
  if (now - lastTap.get() < TAP_COOLDOWN_MS) return false;
  lastTap.set(now);
  return true;
}
