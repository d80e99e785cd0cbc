import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheetWrapper } from '@/image_recognition/components/dialogs/BottomSheetWrapper';
import type { SheetControl } from '@/image_recognition/components/dialogs/useSheetControl';

interface ResultSheetProps {
  ref?: Ref<SheetControl>;
  onPressBackdrop: () => void;
  children: ReactNode;
}

/** The frame of the result list's sheets. */
export function ResultSheet({ ref, onPressBackdrop, children }: ResultSheetProps) {
  // Read here, because inside the sheet the insets are unknown.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetWrapper
      ref={ref}
      enablePanDownToClose
      clickOutsideToClose
      onPressBackdrop={onPressBackdrop}
    >
      <View style={{ paddingBottom: bottom }}>{children}</View>
    </BottomSheetWrapper>
  );
}
