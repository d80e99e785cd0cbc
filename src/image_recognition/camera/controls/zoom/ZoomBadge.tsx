import { StyleSheet, Text } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { BadgeEnum } from '@/image_recognition/camera/controls/zoom/BadgeEnum';
import {
  variantContainerStyles,
  variantValueStyles,
} from '@/image_recognition/camera/controls/zoom/ZoomBadge.styles';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

interface ZoomBadgeProps {
  value: string;
  status?: BadgeEnum;
}

const entering = ZoomIn.delay(100).duration(350).springify().damping(10);

/** A small label at the upper left of a lens option. */
export function ZoomBadge({ value, status = BadgeEnum.NEW }: ZoomBadgeProps) {
  if (status === BadgeEnum.NONE) return null;
  return (
    <Animated.View
      entering={entering}
      pointerEvents="none"
      style={[styles.badge, variantContainerStyles[status]]}
    >
      <Text
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.value, variantValueStyles[status]]}
      >
        {value}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacing.REGULAR,
    elevation: 2,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 1,
  },
  value: { fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD },
});
