import { StyleSheet } from 'react-native';
import type { BadgeEnum } from '@/image_recognition/camera/controls/zoom/BadgeEnum';
import { fontScale } from '@/image_recognition/components/screenScale';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';

type Shown = Exclude<BadgeEnum, 'NONE'>;

export const variantContainerStyles = StyleSheet.create({
  NEW: {
    ...padding(Spacing.MINIMAL, Spacing.EXTRA_SMALL),
    top: -6,
    left: -10,
    minWidth: 20,
    backgroundColor: Color.GREEN_200,
  },
  ALERT: { top: -6, left: -8, minWidth: 17, minHeight: 17, backgroundColor: Color.YELLOW_400 },
} satisfies Record<Shown, object>);

export const variantValueStyles = StyleSheet.create({
  NEW: { color: Color.GREEN_900, fontSize: fontScale(7), lineHeight: fontScale(10) },
  ALERT: { color: Color.BLACK, fontSize: fontScale(10), lineHeight: fontScale(14) },
} satisfies Record<Shown, object>);
