import { useContext, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import {
  KeyboardAvoidingView,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Resources } from '@/i18n/Resources';
import { isIOS } from '@/platform/os';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Styles } from '@/ui/components/SheetWindow.styles';
import { useKeyboardOpen } from '@/ui/hooks/useKeyboardOpen';
import { useStyles } from '@/ui/theme/useStyles';

interface SheetWindowProps {
  isVisible: boolean;
  /** Hides the sheet: runs on a touch above the sheet and on the system's back button. */
  onClose: () => void;
  /** iOS: runs when the window has closed. A window below must not close earlier. */
  onDismiss?: () => void;
  children: ReactNode;
  /** For the sheet's height. Otherwise the sheet is as high as its content. */
  sheetStyle?: StyleProp<ViewStyle>;
  /** Replaces the style that dims the screen behind the sheet. */
  backdropStyle?: StyleProp<ViewStyle>;
  testIDs?: Partial<Record<'window' | 'wrapper' | 'outside' | 'body' | 'sheet', string>>;
}

/** A sheet that slides up over the dimmed screen. It has a window of its own. */
export function SheetWindow({
  isVisible,
  onClose,
  onDismiss,
  children,
  sheetStyle,
  backdropStyle,
  testIDs = {},
}: SheetWindowProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  // Widgets that the host embeds have no provider for the safe area.
  const paddingBottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const isKeyboardOpen = useKeyboardOpen();

  return (
    <ModalWindow
      testID={testIDs.window}
      visible={isVisible}
      transparent
      statusBarTranslucent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onClose}
      onDismiss={onDismiss}
    >
      <KeyboardAvoidingView
        testID={testIDs.wrapper}
        behavior="padding"
        // Android reports a closed keyboard's place without the system bars, so a gap of their
        // height would stay under the sheet.
        enabled={isIOS() || isKeyboardOpen}
        style={styles.window}
      >
        <View style={[StyleSheet.absoluteFill, backdropStyle ?? styles.backdrop]} />
        <Animated.View
          testID={testIDs.body}
          entering={SlideInDown.duration(250)}
          style={styles.body}
        >
          <Pressable
            testID={testIDs.outside}
            accessibilityRole="button"
            accessibilityLabel={t(Resources.CANCEL)}
            style={styles.outside}
            onPress={onClose}
          />
          <View testID={testIDs.sheet} style={[styles.sheet, { paddingBottom }, sheetStyle]}>
            {children}
          </View>
        </Animated.View>
      </KeyboardAvoidingView>
    </ModalWindow>
  );
}
