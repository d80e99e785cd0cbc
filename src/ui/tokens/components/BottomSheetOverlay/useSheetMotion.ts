import { useEffect, useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/ui/hooks/useLatest';
import {
  getDraggedHeight,
  getRestingHeight,
} from '@/ui/tokens/components/BottomSheetOverlay/snapHeights';

interface SheetMotionOptions {
  visible: boolean;
  windowHeight: number;
  /** The heights at which the sheet stops, from low to high. Without any, its content decides. */
  snapHeights: number[];
  initialSnapIndex: number;
  onClose?: () => void;
}

const DIMMED = 0.2;
const OPENING = { duration: 280, easing: Easing.out(Easing.cubic) };
const CLOSING = { duration: 280, easing: Easing.in(Easing.cubic) };
const SPRING = { damping: 20, stiffness: 200, mass: 0.8 };

/** Slides the sheet in and out and lets a finger resize it, without drawing its content again. */
export function useSheetMotion({
  visible,
  windowHeight,
  snapHeights,
  initialSnapIndex,
  onClose,
}: SheetMotionOptions) {
  const initialHeight = snapHeights[Math.min(initialSnapIndex, snapHeights.length - 1)] ?? 0;
  const [isDrawn, setIsDrawn] = useState(visible);
  if (visible && !isDrawn) setIsDrawn(true);

  const backdropOpacity = useSharedValue(0);
  const offset = useSharedValue(windowHeight);
  const panelShown = useSharedValue(0);
  const height = useSharedValue(initialHeight);
  const dragStart = useSharedValue(initialHeight);

  const heights = useLatest({ initialHeight, windowHeight });
  useEffect(() => {
    if (!isDrawn) return;
    if (visible) {
      height.set(heights.current.initialHeight);
      panelShown.set(1);
      backdropOpacity.set(withTiming(DIMMED, OPENING));
      offset.set(withTiming(0, OPENING));
      return;
    }
    backdropOpacity.set(withTiming(0, CLOSING));
    offset.set(
      withTiming(heights.current.windowHeight, CLOSING, (isFinished) => {
        if (!isFinished) return;
        panelShown.set(0);
        scheduleOnRN(setIsDrawn, false);
      }),
    );
  }, [visible, isDrawn, backdropOpacity, height, heights, offset, panelShown]);

  // Each drawing brings a new list, but the gesture only changes when the heights do.
  const snapKey = snapHeights.join();
  const gesture = useMemo(() => {
    const points = snapKey.split(',').map(Number);
    return Gesture.Pan()
      .withTestId('bottom-sheet-drag')
      .enabled(points.length > 1)
      .activeOffsetY([-8, 8])
      .onStart(() => dragStart.set(height.get()))
      .onUpdate(({ translationY }) =>
        height.set(getDraggedHeight(points, dragStart.get(), translationY)),
      )
      .onEnd(({ velocityY }) => {
        const rest = getRestingHeight(points, height.get(), velocityY);
        if (rest !== undefined) height.set(withSpring(rest, SPRING));
        else if (onClose) scheduleOnRN(onClose);
      });
  }, [snapKey, onClose, dragStart, height]);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: backdropOpacity.get() }));
  const panelStyle = useAnimatedStyle(() => ({
    opacity: panelShown.get(),
    transform: [{ translateY: offset.get() }],
    height: height.get() || 'auto',
  }));

  return { isDrawn, gesture, backdropStyle, panelStyle };
}
