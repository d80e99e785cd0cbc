import { useCallback } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Turns a view in circles between the calls of `start` and `stop`. */
export function useRotation(turnMs = 900) {
  const degrees = useSharedValue(0);

  const start = useCallback(() => {
    degrees.set(0);
    degrees.set(withRepeat(withTiming(360, { duration: turnMs, easing: Easing.linear }), -1));
  }, [degrees, turnMs]);
  const stop = useCallback(() => {
    cancelAnimation(degrees);
    degrees.set(0);
  }, [degrees]);

  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  return { style, start, stop };
}
