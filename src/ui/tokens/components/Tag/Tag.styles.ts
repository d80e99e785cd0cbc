import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      paddingVertical: 3,
      paddingHorizontal: spacing.md,
      borderWidth: 1,
      borderColor: colors.borderPrimary,
      borderRadius: borderRadii.sm,
      backgroundColor: colors.backgroundPrimary,
    },
    closeable: { gap: 3, paddingLeft: spacing.md, paddingRight: spacing.xs },
    counted: { gap: spacing.xs, paddingLeft: spacing.md, paddingRight: spacing.xs },
    label: { ...createTextStyle(theme, 'textXs', 'medium', 'textSecondary'), flexShrink: 1 },
    closeButton: { padding: spacing.xxs, borderRadius: 3 },
    count: {
      paddingHorizontal: spacing.xs,
      borderRadius: 3,
      backgroundColor: colors.backgroundTertiary,
    },
    countText: createTextStyle(theme, 'textXs', 'medium', 'textSecondary'),
  });
}
