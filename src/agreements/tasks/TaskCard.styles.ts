import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { size } from '@/ui/theme/StylesFactory';

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 38,
    paddingStart: Spacing.MEDIUM,
    paddingEnd: Spacing.SMALL,
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: '500', color: Color.BLACK_900 },
  quantity: {
    marginStart: Spacing.SMALL,
    fontSize: 12,
    lineHeight: 20,
    fontWeight: '500',
    color: Color.BLACK_500,
  },
  chevron: {
    ...size(24, 24),
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: Spacing.EXTRA_SMALL,
  },
});
