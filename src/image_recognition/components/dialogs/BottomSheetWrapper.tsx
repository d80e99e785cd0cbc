import {
  BottomSheetBackdrop,
  BottomSheetModal,
  BottomSheetView,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet';
import { useCallback, type ReactNode, type Ref } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import {
  useSheetControl,
  type SheetControl,
} from '@/image_recognition/components/dialogs/useSheetControl';
import { useLatest } from '@/ui/hooks/useLatest';
import { Color } from '@/ui/theme/Color';

interface BottomSheetWrapperProps {
  ref?: Ref<SheetControl>;
  children: ReactNode;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  enablePanDownToClose?: boolean;
  clickOutsideToClose?: boolean;
  /** Called when a press outside closes the sheet. */
  onPressBackdrop?: () => void;
  maxDynamicContentSize?: number;
  /** Called once the sheet has closed, unless it opens again at once. */
  onDismiss?: () => void;
}

/** A sheet as high as its contents; its `ref` opens and closes it. */
export function BottomSheetWrapper({
  ref,
  children,
  handleIndicatorStyle,
  enablePanDownToClose = false,
  clickOutsideToClose = false,
  onPressBackdrop,
  maxDynamicContentSize,
  onDismiss,
}: BottomSheetWrapperProps) {
  const { sheet, ...events } = useSheetControl(ref, onDismiss);
  const latestOnPressBackdrop = useLatest(onPressBackdrop);
  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        style={[props.style, styles.backdrop]}
        opacity={0.5}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={clickOutsideToClose ? 'close' : 'none'}
        onPress={() => latestOnPressBackdrop.current?.()}
      />
    ),
    [clickOutsideToClose, latestOnPressBackdrop],
  );

  return (
    <BottomSheetModal
      ref={sheet}
      enablePanDownToClose={enablePanDownToClose}
      maxDynamicContentSize={maxDynamicContentSize}
      handleIndicatorStyle={[styles.handle, handleIndicatorStyle]}
      backdropComponent={renderBackdrop}
      // By default a sheet shrinks to nothing when another one opens above it, as if it were
      // closed.
      stackBehavior="push"
      {...events}
    >
      <BottomSheetView>{children}</BottomSheetView>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Color.BLACK },
  handle: { height: 0 },
});
