import { useCallback, useEffect, useRef } from 'react';
import {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const TURN_MS = 900;
/** Short work would otherwise be over before anyone sees that it was done. */
const LAST_TURN_MS = 1000;

/** Turns a view for as long as some work takes. */
export function useSpin() {
  const degrees = useSharedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const spinDuring = useCallback(
    async (work: () => Promise<void>): Promise<void> => {
      clearTimeout(timer.current);
      degrees.set(0);
      degrees.set(withRepeat(withTiming(360, { duration: TURN_MS, easing: Easing.linear }), -1));
      await work();
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        cancelAnimation(degrees);
        degrees.set(0);
      }, LAST_TURN_MS);
    },
    [degrees],
  );

  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${degrees.get()}deg` }] }));
  return { style, spinDuring };
}
