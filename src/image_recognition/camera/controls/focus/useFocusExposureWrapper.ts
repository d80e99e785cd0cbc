import { useCallback, useEffect, useRef, useState } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { getExposurePosition } from '@/image_recognition/camera/controls/focus/getExposurePosition';
import { getFocusRotation } from '@/image_recognition/camera/controls/focus/getFocusRotation';
import type { FocusSharedValues } from '@/image_recognition/camera/controls/focus/useCameraFocus';
import type { ExposureSliderState } from '@/image_recognition/camera/controls/focus/useExposureSlider';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { appOrientation } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';
import { useLatest } from '@/ui/hooks/useLatest';

export interface FocusExposureState {
  focusSize: number;
  focusSharedValues: FocusSharedValues;
  exposureSliderProps: Pick<
    ExposureSliderState,
    'min' | 'max' | 'value' | 'step' | 'isVisible' | 'animationKey' | 'onValueChange'
  >;
  /** The number of taps so far; each new tap shows the controls. */
  animationKey: number;
  /** Keeps the controls upright however the phone is held. */
  disableRotation?: boolean;
  onExposureInteractionStart?: () => void;
  onExposureInteractionEnd?: () => void;
}

const IDLE_DELAY_MS = 4_000;
const HIDE_DELAY_MS = 8_000;
const FADE_ACTIVE_OPACITY = 1;
const FADE_IDLE_OPACITY = 0.3;
const FADE_IN_DURATION_MS = 200;
const FADE_OUT_DURATION_MS = 220;
const SCALE_ACTIVE = 1;
const SCALE_IDLE = 0.96;
const SCALE_IN_DURATION_MS = 160;
const SCALE_OUT_DURATION_MS = 180;

/** Decides when and where the focus square and its slider appear. */
export function useFocusExposureWrapper({
  focusSize,
  focusSharedValues,
  exposureSliderProps,
  animationKey,
  disableRotation = false,
  onExposureInteractionStart,
  onExposureInteractionEnd,
}: FocusExposureState) {
  const isSliderWanted = exposureSliderProps.isVisible;
  const [isVisible, setIsVisible] = useState(false);
  const [followed, setFollowed] = useState({ animationKey, isSliderWanted });
  if (followed.animationKey !== animationKey || followed.isSliderWanted !== isSliderWanted) {
    setFollowed({ animationKey, isSliderWanted });
    // A camera without exposure never shows the slider, but it does show the square.
    if (followed.isSliderWanted && !isSliderWanted) setIsVisible(false);
    else if (animationKey > followed.animationKey) setIsVisible(true);
  }

  const opacity = useSharedValue(0);
  const scale = useSharedValue(SCALE_IDLE);
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const orientation = useSignal(appOrientation);
  const { angle, rotation, gestureAxis, gestureDirection } = getFocusRotation(
    disableRotation ? ScreenOrientation.PORTRAIT : orientation,
  );

  const cancelTimers = useCallback(() => {
    timers.current.forEach(clearTimeout);
    timers.current = [];
  }, []);

  const show = useCallback(() => {
    cancelTimers();
    opacity.set(withTiming(FADE_ACTIVE_OPACITY, { duration: FADE_IN_DURATION_MS }));
    scale.set(
      withSequence(
        withTiming(SCALE_ACTIVE, { duration: SCALE_IN_DURATION_MS }),
        withDelay(20, withTiming(SCALE_IDLE, { duration: SCALE_OUT_DURATION_MS })),
      ),
    );
  }, [cancelTimers, opacity, scale]);

  const hideLater = useCallback(() => {
    cancelTimers();
    const fadeTo = (target: number) => () =>
      opacity.set(withTiming(target, { duration: FADE_OUT_DURATION_MS }));
    timers.current = [
      setTimeout(fadeTo(FADE_IDLE_OPACITY), IDLE_DELAY_MS),
      setTimeout(fadeTo(0), HIDE_DELAY_MS),
      setTimeout(() => setIsVisible(false), HIDE_DELAY_MS + FADE_OUT_DURATION_MS),
    ];
  }, [cancelTimers, opacity]);

  useEffect(() => {
    if (animationKey <= 0) return;
    show();
    hideLater();
  }, [animationKey, hideLater, show]);

  useEffect(() => {
    if (isSliderWanted) return;
    cancelTimers();
    opacity.set(0);
  }, [cancelTimers, isSliderWanted, opacity]);

  useEffect(() => cancelTimers, [cancelTimers]);

  const latest = useLatest({ onExposureInteractionStart, onExposureInteractionEnd });
  const onInteractionStart = useCallback(() => {
    show();
    latest.current.onExposureInteractionStart?.();
  }, [latest, show]);
  const onInteractionEnd = useCallback(() => {
    hideLater();
    latest.current.onExposureInteractionEnd?.();
  }, [hideLater, latest]);

  const { left, top, layoutX, layoutY, layoutWidth, layoutHeight } = focusSharedValues;
  const focusAnimatedStyle = useAnimatedStyle(() => ({
    left: left.get(),
    top: top.get(),
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }, { rotate: rotation }],
  }));
  const exposureAnimatedStyle = useAnimatedStyle(() => ({
    ...getExposurePosition(
      { left: left.get(), top: top.get(), size: focusSize },
      { x: layoutX.get(), y: layoutY.get(), width: layoutWidth.get(), height: layoutHeight.get() },
      angle,
    ),
    opacity: opacity.get(),
    transform: [{ rotate: rotation }],
  }));

  return {
    isVisible,
    focusAnimatedStyle,
    exposureAnimatedStyle,
    exposureProps: { ...exposureSliderProps, isVisible: isVisible && isSliderWanted },
    gestureAxis,
    gestureDirection,
    onInteractionStart,
    onInteractionEnd,
  };
}
