import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useLatest } from '@/ui/hooks/useLatest';

interface AccordionHeightOptions {
  isOpen: boolean;
  instantAnimation: boolean;
  /** Runs with true when an opening or closing starts, with false when one has finished. */
  onAnimationChange?: (isAnimating: boolean) => void;
}

const DURATION = 500;

/** Moves the height of a frame between nothing and all of its content, whose layout it is told. */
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
      withTiming(targetHeight, { duration: instantAnimation ? 0 : DURATION }, (finished) => {
        if (finished) scheduleOnRN(reportEnd);
      }),
    );
    // Without content the height stays, but an end must follow each start.
  }, [height, instantAnimation, isOpen, latestOnAnimationChange, targetHeight]);

  return {
    frameStyle: useAnimatedStyle(() => ({ height: height.get() })),
    measureContent: (event: LayoutChangeEvent) => setContentHeight(event.nativeEvent.layout.height),
  };
}
