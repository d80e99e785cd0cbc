import { Portal } from '@gorhom/portal';
import { cloneElement, isValidElement, useId, type ReactNode, type RefAttributes } from 'react';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity, View, type ViewProps } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Styles } from '@/image_recognition/components/beacons/BeaconTooltip.styles';
import { coverTouches } from '@/services/coverTouches';
import type { Placement } from '@/ui/components/getBubblePlace';
import { useBubblePlace } from '@/ui/components/useBubblePlace';
import { useStyles } from '@/ui/theme/useStyles';
import { CustomText } from '@/ui/typography/TypographyIndex';

interface BeaconTooltipProps {
  visible: boolean;
  titleKey: string;
  descriptionKey: string;
  /**
   * The explained control: a component that hands on `ref` and `onLayout`, which place the bubble.
   */
  anchorComponent: ReactNode;
  onDismiss: () => void;
  /** The side of the control on which the bubble appears. */
  placement?: Placement;
  testID?: string;
}

/** A control with a bubble that explains what the control is for. */
export function BeaconTooltip({
  visible,
  titleKey,
  descriptionKey,
  anchorComponent,
  onDismiss,
  placement = 'bottom',
  testID,
}: BeaconTooltipProps) {
  const id = useId();
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { anchor, layer, measureAnchor, measureBubble, place } = useBubblePlace(placement);
  const close = () => {
    coverTouches();
    onDismiss();
  };
  const arrowSide = placement === 'top' || placement === 'bottom' ? 'left' : 'top';

  return (
    <>
      {isValidElement<ViewProps & RefAttributes<View>>(anchorComponent)
        ? cloneElement(anchorComponent, { ref: anchor, onLayout: measureAnchor })
        : anchorComponent}
      {visible && (
        <Portal hostName="beacon">
          <Animated.View
            // Without its own key this view would take over the measurements of the previous
            // tooltip.
            key={id}
            ref={layer}
            entering={FadeIn.duration(200)}
            pointerEvents="box-none"
            style={styles.layer}
            onLayout={measureAnchor}
          >
            <TouchableOpacity
              testID={testID}
              accessibilityRole="button"
              activeOpacity={0.9}
              // Near a screen edge, `left` and `top` would squeeze the bubble; a transform doesn't.
              style={[
                styles.bubble,
                place
                  ? { transform: [{ translateX: place.left }, { translateY: place.top }] }
                  : styles.unmeasured,
              ]}
              onPress={close}
              onLayout={measureBubble}
            >
              <View
                pointerEvents="none"
                style={[styles.arrow, styles[placement], { [arrowSide]: place?.arrowOffset }]}
              />
              <CustomText style={styles.title}>{t(titleKey)}</CustomText>
              <CustomText style={styles.description}>{t(descriptionKey)}</CustomText>
            </TouchableOpacity>
          </Animated.View>
        </Portal>
      )}
    </>
  );
}
