import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface ModuleBottomSheetOptions {
  /** 1: shown, 0: hidden. */
  progress: SharedValue<number>;
  sheetHeight: SharedValue<number>;
}

/** Slides the sheet out below the screen's edge. */
export const useModuleBottomSheet = ({ progress, sheetHeight }: ModuleBottomSheetOptions) => ({
  animatedStyle: useAnimatedStyle(() => ({
    transform: [{ translateY: sheetHeight.get() * (1 - progress.get()) }],
  })),
  onLayout: ({ nativeEvent }: LayoutChangeEvent) => sheetHeight.set(nativeEvent.layout.height),
});
