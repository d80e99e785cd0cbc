import { StyleSheet } from 'react-native';
import { TRIGGER_SIZE } from '@/image_recognition/camera/v2/toolbar/calculateExpandedToolbarWidth';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';

const END = {
  position: 'absolute',
  right: Spacing.MEDIUM,
  height: TRIGGER_SIZE,
  borderRadius: TRIGGER_SIZE / 2,
  backgroundColor: Color.DARK_MODE_ELEVATION_2,
} as const;

export const styles = StyleSheet.create({
  toolbar: {
    ...StyleSheet.absoluteFill,
    paddingHorizontal: Spacing.MEDIUM,
    justifyContent: 'center',
    zIndex: 2,
  },
  base: { alignItems: 'center' },
  pill: { ...END, overflow: 'hidden', zIndex: 3 },
  // The trigger covers the right end of this row.
  actions: { flex: 1, paddingLeft: Spacing.LARGE, paddingRight: Spacing.ULTRA },
  trigger: { ...END, width: TRIGGER_SIZE, zIndex: 4 },
  triggerIcon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  closeDisc: {
    ...ellipse(32),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK,
  },
});
