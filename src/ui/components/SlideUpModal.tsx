import type { ReactNode } from 'react';
import { StyleSheet, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { SheetCloseButton } from '@/ui/components/SheetCloseButton';
import { SheetWindow } from '@/ui/components/SheetWindow';
import { Styles as SheetStyles } from '@/ui/components/SheetWindow.styles';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

interface SlideUpModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** iOS: runs when the window has closed. A window below must not close earlier. */
  onDismiss?: () => void;
  children?: ReactNode;
  /** Without a minimum height, the sheet takes half of the window. */
  minHeight?: DimensionValue;
  maxHeight?: DimensionValue;
  /** Makes the sheet as high as its content and ignores the other two heights. */
  autoHeight?: boolean;
  /** Replaces the backdrop's style. */
  overlayStyle?: StyleProp<ViewStyle>;
  /** Lightens the backdrop, for a sheet over another sheet. */
  disableOverLay?: boolean;
  /** Replaces the style of the lighter backdrop. */
  disableOverlayStyle?: StyleProp<ViewStyle>;
  closeColor?: string;
}

/** A sheet with a close button. Its content is mounted anew each time the sheet opens. */
export function SlideUpModal({
  isVisible,
  onClose,
  onDismiss,
  children,
  minHeight,
  maxHeight = '82%',
  autoHeight = false,
  overlayStyle,
  disableOverLay = false,
  disableOverlayStyle = styles.lightened,
  closeColor,
}: SlideUpModalProps) {
  const { backdrop } = useStyles(SheetStyles);
  return (
    <SheetWindow
      isVisible={isVisible}
      onClose={onClose}
      onDismiss={onDismiss}
      backdropStyle={[overlayStyle ?? backdrop, disableOverLay && disableOverlayStyle]}
      sheetStyle={autoHeight ? styles.asHighAsContent : [styles.half, { minHeight, maxHeight }]}
      testIDs={testIDs}
    >
      <SheetCloseButton color={closeColor} style={styles.close} onPress={onClose} />
      {children}
    </SheetWindow>
  );
}

const testIDs = {
  window: 'modal-bottomsheet',
  wrapper: 'modal-bottomsheet-wrapper',
  outside: 'modal-pressable',
  body: 'modal-body',
};

const styles = StyleSheet.create({
  half: { flex: 1 },
  asHighAsContent: { flexShrink: 1, maxHeight: '90%' },
  lightened: { opacity: 0.2 },
  close: { alignSelf: 'flex-end', margin: Spacing.MEDIUM },
});
