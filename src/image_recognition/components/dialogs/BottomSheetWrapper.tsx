import {
  BottomSheetBackdrop,
  BottomSheetHandle,
  BottomSheetModal,
  BottomSheetView,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { useCallback, useContext, useEffect, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { OpenSheetsContext } from '@/image_recognition/components/dialogs/OpenSheetsContext';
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
        {...unread}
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
      {...unread}
      containerComponent={OpenSheet}
      backgroundComponent={Background}
      handleComponent={Handle}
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

/**
 * By default an iPhone reads the whole sheet and each of its parts as a slider called "Bottom
 * Sheet", and nothing inside it.
 */
const unread = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...unread} accessibilityHint={null} />
);

const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[styles.background, style]} />
);

/** Exists as long as the sheet is on show, and keeps screen readers off the page behind it. */
function OpenSheet({ children }: { children?: ReactNode }) {
  const addOpenSheets = useContext(OpenSheetsContext);
  useEffect(() => {
    addOpenSheets(1);
    return () => addOpenSheets(-1);
  }, [addOpenSheets]);
  return children;
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Color.BLACK },
  background: { borderRadius: 15, backgroundColor: Color.WHITE },
  handle: { height: 0 },
});
