import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Moves a view down by two points and up again, every two seconds. */
export function useAnimation() {
  const top = useSharedValue(0);

  useEffect(() => {
    const easing = Easing.inOut(Easing.ease);
    top.set(withRepeat(withTiming(2, { duration: 1000, easing }), -1, true));
  }, [top]);

  return useAnimatedStyle(() => ({ top: top.get() }));
}
