import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { mockModules } from '@/image_recognition/screens/moduleView/mockModules';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

interface ModuleImageViewerOptions {
  /** Called before another module is shown. */
  onNavigate: () => void;
  progress: SharedValue<number>;
  sheetHeight: SharedValue<number>;
}

const lastPosition = mockModules.length - 1;

/** Steps through the modules, and keeps the picture above the sheet. */
export function useModuleImageViewer({
  onNavigate,
  progress,
  sheetHeight,
}: ModuleImageViewerOptions) {
  const params = useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_MODULE_VIEW>();
  const navigation = useNavigation();
  const [position, setPosition] = useState(() =>
    Math.min(Math.max(params?.moduleIndex ?? 0, 0), lastPosition),
  );
  const containerHeight = useSharedValue(0);
  const hasPrev = position > 0;
  const hasNext = position < lastPosition;

  const goTo = (next: number) => {
    onNavigate();
    setPosition(next);
  };
  return {
    module: mockModules[position],
    hasPrev,
    hasNext,
    goToPrev: () => {
      if (hasPrev) goTo(position - 1);
    },
    goToNext: () => {
      if (hasNext) goTo(position + 1);
    },
    close: () => navigation.goBack(),
    imageStyle: useAnimatedStyle(() => ({
      height: Math.max(containerHeight.get() - sheetHeight.get() * progress.get(), 0),
    })),
    chevronsStyle: useAnimatedStyle(() => ({
      transform: [{ translateY: (-sheetHeight.get() * progress.get()) / 2 }],
    })),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      containerHeight.set(nativeEvent.layout.height),
  };
}
