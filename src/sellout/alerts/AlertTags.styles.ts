import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  tags: { flexWrap: 'wrap', alignItems: 'flex-start', gap: Spacing.MINIMAL },
  inRow: { flexDirection: 'row' },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.MINIMAL,
    height: 18,
    paddingHorizontal: Spacing.TINY,
    borderWidth: 1,
    borderRadius: 8,
  },
  pendingTag: {
    backgroundColor: Color.UTILITY_ORANGE_50,
    borderColor: Color.UTILITY_ORANGE_200,
  },
  answeredTag: { backgroundColor: Color.WHITE_SOFT, borderColor: Color.UTILITY_GRAY_200 },
  text: { fontSize: 12, lineHeight: 16, fontWeight: '500' },
  pendingText: { color: Color.UTILITY_ORANGE_700 },
  answeredText: { color: Color.UTILITY_GRAY_700 },
  respond: {
    alignItems: 'center',
    marginTop: Spacing.MEDIUM,
    padding: Spacing.REGULAR,
    borderRadius: 4,
    backgroundColor: Color.BLUE_500,
  },
});
