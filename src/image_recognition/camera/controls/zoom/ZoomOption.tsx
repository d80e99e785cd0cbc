import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { BadgeEnum } from '@/image_recognition/camera/controls/zoom/BadgeEnum';
import { useZoomOption } from '@/image_recognition/camera/controls/zoom/useZoomOption';
import { ZoomBadge } from '@/image_recognition/camera/controls/zoom/ZoomBadge';
import { fontScale, horizontalScale } from '@/image_recognition/components/screenScale';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

interface ZoomOptionProps {
  label: string;
  option: ZoomFactor;
  onPress: (zoomFactor: ZoomFactor) => void;
  selected?: boolean;
  /** Whether the phone lacks this lens; a press then opens a tooltip that says so. */
  disabled?: boolean;
  testID?: string;
  badgeLabel: string;
  badgeStatus?: BadgeEnum;
}

export function ZoomOption({
  label,
  option,
  onPress,
  selected = false,
  disabled = false,
  testID,
  badgeLabel,
  badgeStatus = BadgeEnum.NEW,
}: ZoomOptionProps) {
  const { t } = useTranslation();
  const { onPressHandler, isTooltipVisible, onCloseTooltipHandler } = useZoomOption({
    option,
    onPress,
    disabled,
  });
  return (
    <Tooltip
      placement="top"
      isVisible={isTooltipVisible}
      content={t(Resources.RI_CAMERA_BADGE_DISABLED_TOOLTIP)}
      bubbleStyle={styles.bubble}
      onClose={onCloseTooltipHandler}
    >
      <ZoomBadge value={badgeLabel} status={badgeStatus} />
      <Touchable
        testID={testID}
        accessibilityRole="radio"
        // Not marked as disabled: phones would ignore the press that opens the tooltip.
        accessibilityState={{ checked: selected }}
        hitSlop={Spacing.MEDIUM}
        style={[styles.circle, selected && styles.activeCircle, disabled && styles.disabled]}
        onPress={onPressHandler}
      >
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          allowFontScaling={false}
          style={[styles.label, selected && styles.activeLabel]}
        >
          {label}
        </Text>
      </Touchable>
    </Tooltip>
  );
}

const styles = StyleSheet.create({
  bubble: { maxWidth: horizontalScale(260) },
  circle: {
    ...ellipse(30),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK,
  },
  activeCircle: ellipse(35),
  disabled: { opacity: 0.5 },
  label: {
    color: Color.WHITE,
    fontSize: fontScale(12),
    fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
  },
  activeLabel: {
    color: Color.YELLOW_300,
    fontSize: fontScale(14),
    fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
  },
});
