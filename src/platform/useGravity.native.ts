import { SensorType, useAnimatedSensor } from 'react-native-reanimated';
import type { UseGravity } from '@/platform/MotionSource';

/** In milliseconds: often enough for a guide that follows the hand. */
const INTERVAL = 50;

// Whether there is a sensor is told without a redraw; the zero vector says it as well.
export const useGravity: UseGravity = () =>
  useAnimatedSensor(SensorType.GRAVITY, { interval: INTERVAL, adjustToInterfaceOrientation: false })
    .sensor;
