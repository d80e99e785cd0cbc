import { useEffect, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  clamp,
  dampDrag,
  getExposureAt,
  getExposureRange,
  getThumbOffset,
} from '@/image_recognition/camera/controls/focus/exposureScale';
import { THUMB_SIZE } from '@/image_recognition/camera/controls/focus/exposureSliderSizes';
import { useLatest } from '@/ui/hooks/useLatest';

export type GestureAxis = 'x' | 'y';
export type GestureDirection = 1 | -1;

export interface ExposureSliderState {
  min: number;
  max: number;
  value: number;
  /** The values are rounded to multiples of this step. */
  step?: number;
  isVisible: boolean;
  /** Changes whenever the slider is shown or reset. */
  animationKey: number;
  /**
   * The screen's axis along which a drag moves the thumb; `gestureDirection` tells which way is
   * down.
   */
  gestureAxis?: GestureAxis;
  gestureDirection?: GestureDirection;
  onInteractionStart?: () => void;
  onInteractionEnd?: () => void;
  onValueChange: (value: number) => void;
}

const FOLLOW_FACTOR = 0.35;
const TRACK_GAP = 0.35 * THUMB_SIZE;
const TRACK_FADE = { duration: 180 };

/**
 * The slider's gesture and styles. The thumb moves on the UI thread; `onValueChange` follows a
 * little later.
 */
export function useExposureSlider({
  min,
  max,
  value,
  step,
  isVisible,
  gestureAxis = 'y',
  gestureDirection = 1,
  ...callbacks
}: ExposureSliderState) {
  // Each reported value renders the slider again, which must not replace the running gesture.
  const latest = useLatest(callbacks);
  const [boxHeight, setBoxHeight] = useState(0);
  const [isDragging, setIsDragging] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  if (!isVisible && isExpanded) setIsExpanded(false);
  const thumbY = useSharedValue(0);
  const gestureStartY = useSharedValue(0);
  const usableHeightSV = useSharedValue(1);
  const trackOpacity = useSharedValue(0);

  const range = useMemo(() => getExposureRange(min, max, step), [min, max, step]);
  const travel = Math.max(boxHeight - THUMB_SIZE, 1);

  useEffect(() => {
    usableHeightSV.set(travel);
    if (boxHeight > 0 && !isDragging) thumbY.set(getThumbOffset(value, range, travel));
  }, [boxHeight, isDragging, range, thumbY, travel, usableHeightSV, value]);

  useEffect(() => {
    trackOpacity.set(withTiming(isExpanded ? 1 : 0, TRACK_FADE));
  }, [isExpanded, trackOpacity]);

  const panGesture = useMemo(() => {
    const start = () => {
      setIsDragging(true);
      setIsExpanded(true);
      latest.current.onInteractionStart?.();
    };
    const end = () => {
      setIsDragging(false);
      latest.current.onInteractionEnd?.();
    };
    const report = (reached: number) => latest.current.onValueChange(reached);
    return Gesture.Pan()
      .withTestId('exposure-drag')
      .minDistance(0)
      .onBegin(() => {
        gestureStartY.set(thumbY.get());
        scheduleOnRN(start);
      })
      .onUpdate(({ translationX, translationY }) => {
        const limit = usableHeightSV.get();
        const drag = (gestureAxis === 'x' ? translationX : translationY) * gestureDirection;
        const target = clamp(gestureStartY.get() + dampDrag(drag), 0, limit);
        const followed = thumbY.get() + (target - thumbY.get()) * FOLLOW_FACTOR;
        thumbY.set(clamp(followed, 0, limit));
        scheduleOnRN(report, getExposureAt(target, range, limit));
      })
      .onFinalize(() => scheduleOnRN(end));
  }, [gestureAxis, gestureDirection, gestureStartY, latest, range, thumbY, usableHeightSV]);

  return {
    isExpanded,
    panGesture,
    onLayout: (event: LayoutChangeEvent) => setBoxHeight(event.nativeEvent.layout.height),
    thumbAnimatedStyle: useAnimatedStyle(() => ({ transform: [{ translateY: thumbY.get() }] })),
    trackOpacityStyle: useAnimatedStyle(() => ({ opacity: trackOpacity.get() })),
    trackTopAnimatedStyle: useAnimatedStyle(() => ({
      height: Math.max(0, thumbY.get() - TRACK_GAP),
    })),
    trackBottomAnimatedStyle: useAnimatedStyle(() => ({
      height: Math.max(0, usableHeightSV.get() - thumbY.get() - TRACK_GAP),
    })),
  };
}
