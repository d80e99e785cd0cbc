import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  calculateExpandedToolbarWidth,
  TRIGGER_SIZE,
} from '@/image_recognition/camera/v2/toolbar/calculateExpandedToolbarWidth';

export const TOOLBAR_OPEN_ANIMATION_DURATION = 250;
const TOOLBAR_ACTIONS_TRANSLATE_X = 24;
const TOOLBAR_TRIGGER_ICON_ROTATE_DEG = 90;
const TOOLBAR_TRIGGER_ICON_MIN_SCALE = 0.7;
const CLOSED_PILL_OPACITY = 0.96;

export function useToolbar(onOpenChange?: (isOpen: boolean) => void) {
  const [isOpen, setIsOpen] = useState(false);
  const progress = useSharedValue(0);
  const rowWidth = useSharedValue(0);
  const zoomSelectorWidth = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0, { duration: TOOLBAR_OPEN_ANIMATION_DURATION }));
  }, [isOpen, progress]);

  const pillStyle = useAnimatedStyle(() => {
    const openWidth = calculateExpandedToolbarWidth(rowWidth.get(), zoomSelectorWidth.get());
    return {
      width: TRIGGER_SIZE + progress.get() * (openWidth - TRIGGER_SIZE),
      opacity: CLOSED_PILL_OPACITY + progress.get() * (1 - CLOSED_PILL_OPACITY),
    };
  });
  const actionsStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateX: (1 - progress.get()) * TOOLBAR_ACTIONS_TRANSLATE_X }],
  }));
  const openIconStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [
      { rotate: `${(progress.get() - 1) * TOOLBAR_TRIGGER_ICON_ROTATE_DEG}deg` },
      { scale: 1 - (1 - progress.get()) * (1 - TOOLBAR_TRIGGER_ICON_MIN_SCALE) },
    ],
  }));
  const closedIconStyle = useAnimatedStyle(() => ({
    opacity: 1 - progress.get(),
    transform: [
      { rotate: `${progress.get() * TOOLBAR_TRIGGER_ICON_ROTATE_DEG}deg` },
      { scale: 1 - progress.get() * (1 - TOOLBAR_TRIGGER_ICON_MIN_SCALE) },
    ],
  }));

  return {
    isOpen,
    handleLayout: ({ nativeEvent }: LayoutChangeEvent) => rowWidth.set(nativeEvent.layout.width),
    handleZoomSelectorLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      zoomSelectorWidth.set(nativeEvent.layout.width),
    toggleToolbar: () => {
      setIsOpen(!isOpen);
      onOpenChange?.(!isOpen);
    },
    pillStyle,
    actionsStyle,
    openIconStyle,
    closedIconStyle,
  };
}
