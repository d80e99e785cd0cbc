import { useEffect } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type WithTimingConfig,
} from 'react-native-reanimated';

/** Turns a view half round, counter-clockwise, when something opens, and back when it closes. */
export function useIconRotation(isOpen: boolean, timing?: WithTimingConfig) {
  const openness = useSharedValue(0);

  useEffect(() => {
    openness.set(withTiming(isOpen ? 1 : 0, timing));
  }, [isOpen, openness, timing]);

  return useAnimatedStyle(() => ({ transform: [{ rotate: `${-180 * openness.get()}deg` }] }));
}
