import { useEffect } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const REST_MS = 500;
const FADE_MS = 500;

/** The opacity styles of two pictures that take turns. */
export function useCrossFade() {
  const turn = useSharedValue(0);
  useEffect(() => {
    turn.set(withRepeat(withDelay(REST_MS, withTiming(1, { duration: FADE_MS })), -1, true));
  }, [turn]);

  const first = useAnimatedStyle(() => ({ opacity: 1 - turn.get() }));
  const second = useAnimatedStyle(() => ({ opacity: turn.get() }));
  return [first, second] as const;
}
