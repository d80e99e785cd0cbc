import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  return StyleSheet.create({
    card: {
      borderWidth: 1,
      borderColor: colors.borderSecondary,
      borderRadius: borderRadii.xl,
      backgroundColor: colors.backgroundPrimary,
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 0.05,
      shadowRadius: 1,
      elevation: 1,
    },
    content: { gap: 16, paddingHorizontal: spacing.xl, paddingVertical: spacing.xl2 },
    featuredIcon: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 48,
      height: 48,
      borderWidth: 1,
      borderColor: colors.borderPrimary,
      borderRadius: borderRadii.lg,
    },
    figures: { gap: 8 },
    title: createTextStyle(theme, 'textSm', 'semibold', 'textTertiary'),
    valueRow: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      rowGap: 12,
    },
    value: createTextStyle(theme, 'displaySm', 'semibold', 'textPrimary'),
    change: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    trend: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    changePercent: createTextStyle(theme, 'textSm', 'medium', 'textSuccessPrimary'),
    changeLabel: createTextStyle(theme, 'textSm', 'regular', 'textTertiary'),
    menu: { position: 'absolute', top: 15, right: 15, padding: spacing.xs },
    actions: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.lg,
      paddingLeft: spacing.lg,
      paddingRight: spacing.xl,
      borderTopWidth: 1,
      borderTopColor: colors.borderSecondary,
    },
    settings: { padding: spacing.xs, borderRadius: borderRadii.md },
    report: { borderRadius: borderRadii.md },
  });
}
