import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  header: { justifyContent: 'center', gap: Spacing.MINIMAL },
  chipPlace: { alignSelf: 'flex-start', maxWidth: '100%' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EXTRA_SMALL,
    paddingHorizontal: Spacing.SMALL,
    paddingVertical: Spacing.MINIMAL,
    borderRadius: Spacing.LARGE,
    backgroundColor: Color.BLUE_100,
  },
  icon: { flexShrink: 0 },
  formName: { flexShrink: 1 },
});
