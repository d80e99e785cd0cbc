import { useEffect } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type WithTimingConfig,
} from 'react-native-reanimated';

/** Turns an icon by 180 degrees, counter-clockwise, while `isOpen` is true. */
export function useIconRotation(isOpen: boolean, timing?: WithTimingConfig) {
  const openness = useSharedValue(0);

  useEffect(() => {
    openness.set(withTiming(isOpen ? 1 : 0, timing));
  }, [isOpen, openness, timing]);

  return useAnimatedStyle(() => ({ transform: [{ rotate: `${-180 * openness.get()}deg` }] }));
}
