import { useContext } from 'react';
import {
  Pressable,
  StatusBar,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { useTouchCover } from '@/ui/hooks/useTouchCover';
import { BottomSheet } from '@/ui/tokens/components/BottomSheet';
import type { BottomSheetProps } from '@/ui/tokens/components/BottomSheet/BottomSheet';
import {
  createStyles,
  PDV_BUILDING_ICON_SIZE,
} from '@/ui/tokens/components/BottomSheetOverlay/BottomSheetOverlay.styles';
import {
  getMaxHeight,
  getSnapHeights,
  type SnapPoint,
} from '@/ui/tokens/components/BottomSheetOverlay/snapHeights';
import { useSheetMotion } from '@/ui/tokens/components/BottomSheetOverlay/useSheetMotion';
import { Building02Icon } from '@/ui/tokens/icons/lineIcons';
import { useTheme } from '@/ui/tokens/TokensIndex';

interface BottomSheetOverlayProps extends Omit<BottomSheetProps, 'style'> {
  visible?: boolean;
  /** Runs on a touch outside the sheet. */
  onDismiss?: () => void;
  /** The shop that the sheet is about. */
  pdv?: { name: string; address: string };
  style?: StyleProp<ViewStyle>;
  /** The heights at which the sheet stops, from low to high. With several, it can be dragged. */
  snapPoints?: SnapPoint[];
  initialSnapIndex?: number;
}

const STATUS_BAR_HEIGHT = isAndroid() ? (StatusBar.currentHeight ?? 24) : 47;
const NO_INSETS = { top: 0, bottom: 0 };

/** A sheet that never closes by itself: the caller hides it after `onClose` or `onDismiss`. */
export function BottomSheetOverlay({
  visible = true,
  onDismiss,
  pdv,
  children,
  style,
  snapPoints = [],
  initialSnapIndex = 0,
  ...sheet
}: BottomSheetOverlayProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { height } = useWindowDimensions();
  const { top, bottom } = useContext(SafeAreaInsetsContext) ?? NO_INSETS;
  const window = { height, top, bottom, statusBarHeight: STATUS_BAR_HEIGHT };
  const snapHeights = getSnapHeights(snapPoints, window);
  const { isDrawn, gesture, backdropStyle, panelStyle } = useSheetMotion({
    visible,
    windowHeight: height,
    snapHeights,
    initialSnapIndex,
    onClose: sheet.onClose,
  });
  useTouchCover(visible);
  if (!isDrawn) return null;

  return (
    <View aria-modal accessibilityViewIsModal style={[styles.container, style]}>
      <Animated.View style={[styles.backdrop, backdropStyle]}>
        <Pressable
          testID="bso-backdrop"
          accessible={!!onDismiss}
          aria-hidden={!onDismiss}
          accessibilityRole={onDismiss && 'button'}
          accessibilityLabel={onDismiss && 'Fechar overlay'}
          style={StyleSheet.absoluteFill}
          onPress={onDismiss}
        />
      </Animated.View>
      <GestureDetector gesture={gesture}>
        <Animated.View
          testID="bso-panel"
          style={[styles.panel, { maxHeight: getMaxHeight(window) }, panelStyle]}
        >
          <BottomSheet {...sheet} style={snapHeights.length > 0 && styles.stretchedSheet}>
            {pdv && (
              <View style={styles.pdv}>
                <View style={styles.pdvCircle}>
                  <Building02Icon size={PDV_BUILDING_ICON_SIZE} color={theme.colors.textTertiary} />
                </View>
                <View style={styles.pdvTexts}>
                  <Text style={styles.pdvName}>{pdv.name}</Text>
                  <Text style={styles.pdvAddress}>{pdv.address}</Text>
                </View>
              </View>
            )}
            {children}
          </BottomSheet>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}
