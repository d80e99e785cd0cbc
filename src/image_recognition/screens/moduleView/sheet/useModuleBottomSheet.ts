import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface ModuleBottomSheetOptions {
  /** How much of the sheet is shown, from 0 to 1. */
  progress: SharedValue<number>;
  sheetHeight: SharedValue<number>;
}

/** Slides the sheet down until it is below the screen's edge. */
export const useModuleBottomSheet = ({ progress, sheetHeight }: ModuleBottomSheetOptions) => ({
  animatedStyle: useAnimatedStyle(() => ({
    transform: [{ translateY: sheetHeight.get() * (1 - progress.get()) }],
  })),
  onLayout: ({ nativeEvent }: LayoutChangeEvent) => sheetHeight.set(nativeEvent.layout.height),
});
