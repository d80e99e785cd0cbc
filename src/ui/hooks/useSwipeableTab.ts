import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useFollowingState } from '@/ui/hooks/useFollowingState';

const SWIPE_DISTANCE = 50;

/** The position of the selected tab, and the gesture that swipes to the next or previous tab. */
export function useSwipeableTab(items: readonly unknown[], startPosition: number) {
  // The start position can change, since a screen knows it only once its data have arrived.
  const [tabIndex, setTabIndex] = useFollowingState(startPosition);

  const itemCount = items.length;
  const gestureHandler = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        // Vertical moves belong to the list inside.
        .activeOffsetX([-20, 20])
        .failOffsetY([-20, 20])
        .onEnd(({ translationX }, isCompleted) => {
          if (!isCompleted || Math.abs(translationX) < SWIPE_DISTANCE) return;
          setTabIndex((index) => {
            const neighbour = translationX < 0 ? index + 1 : index - 1;
            return neighbour >= 0 && neighbour < itemCount ? neighbour : index;
          });
        }),
    [itemCount, setTabIndex],
  );

  return { tabIndex, setTabIndex, gestureHandler };
}
