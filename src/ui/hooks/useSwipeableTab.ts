import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useFollowingState } from '@/ui/hooks/useFollowingState';

const SWIPE_DISTANCE = 50;

/** The selected position of a list whose content area can be swiped to the neighbouring item. */
export function useSwipeableTab(items: readonly unknown[], startPosition: number) {
  // A screen learns its start position only with its first data.
  const [tabIndex, setTabIndex] = useFollowingState(startPosition);

  const itemCount = items.length;
  const gestureHandler = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        // Leaves vertical moves to the list inside.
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
