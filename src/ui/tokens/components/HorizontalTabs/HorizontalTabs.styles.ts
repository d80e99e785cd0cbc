import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing } = theme;
  return StyleSheet.create({
    strip: { borderBottomWidth: 1, borderBottomColor: colors.borderSecondary },
    tabs: { gap: spacing.lg },
    tab: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.md,
      minHeight: 32,
      paddingHorizontal: spacing.xs,
      paddingBottom: spacing.lg,
    },
    activeTab: { borderBottomWidth: 2, borderBottomColor: colors.textPrimary },
    label: createTextStyle(theme, 'textSm', 'semibold', 'textDisabled'),
    activeLabel: { color: colors.textPrimary },
  });
}
