import { SensorType, useAnimatedSensor } from 'react-native-reanimated';
import type { UseGravity } from '@/platform/motion/MotionSource';

/** Often enough for a guide that follows the hand. */
const INTERVAL_MS = 50;

// The sensor's `isAvailable` isn't used, because it changes without a redraw: a zero vector tells
// it, too.
export const useGravity: UseGravity = () =>
  useAnimatedSensor(SensorType.GRAVITY, {
    interval: INTERVAL_MS,
    adjustToInterfaceOrientation: false,
  }).sensor;
