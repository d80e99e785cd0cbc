import type { ReactNode } from 'react';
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
import { MARGIN, type Placement } from '@/ui/components/getBubblePlace';
import { ModalWindow } from '@/ui/components/ModalWindow';
import { Styles } from '@/ui/components/Tooltip.styles';
import { useBubblePlace } from '@/ui/components/useBubblePlace';
import { useStyles } from '@/ui/theme/useStyles';

interface TooltipProps {
  isVisible: boolean;
  /** A plain text gets the bubble's text style. */
  content: ReactNode;
  /** Runs on a touch outside the bubble, also on the control, and on the system's back button. */
  onClose: () => void;
  /** The control that the bubble explains. */
  children: ReactNode;
  /** The side of the control where the bubble appears, if the window has room there. */
  placement?: Placement;
  /** The style of the box round the control. */
  style?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const GAP = 10;
const MAX_WIDTH = 320;

/** A control with a dark bubble that explains it. The bubble has a window of its own. */
export function Tooltip({
  isVisible,
  content,
  onClose,
  children,
  placement = 'top',
  style,
  bubbleStyle,
  testID = 'tooltip',
}: TooltipProps) {
  const styles = useStyles(Styles);
  const { width } = useWindowDimensions();
  const { anchor, layer, measureAnchor, measureBubble, place } = useBubblePlace(placement, {
    gap: GAP,
    // Android measures the control from below the status bar, but the bubble's window starts above.
    shift: StatusBar.currentHeight ?? 0,
  });
  const arrowSide = placement === 'top' || placement === 'bottom' ? 'left' : 'top';

  return (
    <View ref={anchor} collapsable={false} style={style}>
      {children}
      {isVisible && (
        <ModalWindow
          visible
          transparent
          statusBarTranslucent
          navigationBarTranslucent
          animationType="fade"
          supportedOrientations={['portrait', 'landscape']}
          onRequestClose={onClose}
        >
          <View
            ref={layer}
            collapsable={false}
            style={styles.layer}
            onLayout={measureAnchor}
            onAccessibilityEscape={onClose}
          >
            <Pressable
              testID={`${testID}-outside`}
              accessible={false}
              style={StyleSheet.absoluteFill}
              onPress={onClose}
            />
            <View
              testID={testID}
              accessibilityLiveRegion="polite"
              // A transform, since `left` and `top` would squeeze a bubble near the window's edge.
              style={[
                styles.bubble,
                { maxWidth: Math.min(MAX_WIDTH, width - 2 * MARGIN) },
                bubbleStyle,
                place
                  ? { transform: [{ translateX: place.left }, { translateY: place.top }] }
                  : styles.unmeasured,
              ]}
              onLayout={measureBubble}
            >
              <View
                pointerEvents="none"
                style={[styles.arrow, styles[placement], { [arrowSide]: place?.arrowOffset }]}
              />
              {typeof content === 'string' ? <Text style={styles.text}>{content}</Text> : content}
            </View>
          </View>
        </ModalWindow>
      )}
    </View>
  );
}
