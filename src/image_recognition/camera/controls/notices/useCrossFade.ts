import { useEffect } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const REST = 500;
const DURATION = 500;

/** Opacities for two pictures that take turns, the first one's and the second one's. */
export function useCrossFade() {
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.set(withRepeat(withDelay(REST, withTiming(1, { duration: DURATION })), -1, true));
  }, [turn]);

  const first = useAnimatedStyle(() => ({ opacity: 1 - turn.get() }));
  const second = useAnimatedStyle(() => ({ opacity: turn.get() }));
  return [first, second] as const;
}
