import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Turns a view half round, counter-clockwise, when something opens, and back when it closes. */
export function useIconRotation(isOpen: boolean) {
  const openness = useSharedValue(0);

  useEffect(() => {
    openness.set(withTiming(isOpen ? 1 : 0));
  }, [isOpen, openness]);

  return useAnimatedStyle(() => ({ transform: [{ rotate: `${-180 * openness.get()}deg` }] }));
}
