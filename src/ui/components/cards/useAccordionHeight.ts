import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/ui/hooks/useLatest';

interface AccordionHeightOptions {
  isOpen: boolean;
  instantAnimation: boolean;
  /** Gets true when the frame starts to open or close, and false when that has finished. */
  onAnimationChange?: (isAnimating: boolean) => void;
}

const DURATION_MS = 500;

/** Animates the height of a frame between 0 and the height of its content. */
export function useAccordionHeight({
  isOpen,
  instantAnimation,
  onAnimationChange,
}: AccordionHeightOptions) {
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  const latestOnAnimationChange = useLatest(onAnimationChange);

  useEffect(() => {
    latestOnAnimationChange.current?.(true);
  }, [isOpen, latestOnAnimationChange]);

  const targetHeight = isOpen ? contentHeight : 0;
  useEffect(() => {
    const reportEnd = () => latestOnAnimationChange.current?.(false);
    height.set(
      withTiming(targetHeight, { duration: instantAnimation ? 0 : DURATION_MS }, (finished) => {
        if (finished) scheduleOnRN(reportEnd);
      }),
    );
    // `isOpen` is a dependency, since without content the height stays the same, but the start of
    // each change must be followed by its end.
  }, [height, instantAnimation, isOpen, latestOnAnimationChange, targetHeight]);

  return {
    frameStyle: useAnimatedStyle(() => ({ height: height.get() })),
    measureContent: (event: LayoutChangeEvent) => setContentHeight(event.nativeEvent.layout.height),
  };
}
