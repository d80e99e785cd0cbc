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
  /** A text is drawn in the bubble's own look. */
  content: ReactNode;
  /** Runs for a touch outside the bubble, the control included, and for the system's back. */
  onClose: () => void;
  /** The control. */
  children: ReactNode;
  /** The side of the control on which the bubble lies, as far as the window has room there. */
  placement?: Placement;
  /** Of the box round the control. */
  style?: StyleProp<ViewStyle>;
  /** Such as the widest that the bubble may be. */
  bubbleStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

const GAP = 10;
const MAX_WIDTH = 320;

/** A control, and a dark bubble that explains it. The bubble lies in a window of its own. */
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
    // Android measures the control from below the status bar, which the bubble's window covers.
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
              // Moved, not placed: beside an edge a placed bubble would be squeezed.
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
