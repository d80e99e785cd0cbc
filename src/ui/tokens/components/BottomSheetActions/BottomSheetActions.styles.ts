import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  return StyleSheet.create({
    container: {
      gap: spacing.lg,
      paddingTop: spacing.xl,
      paddingBottom: spacing.xl3,
      paddingHorizontal: spacing.xl,
      backgroundColor: colors.backgroundPrimary,
    },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      height: 44,
      borderRadius: borderRadii.md,
    },
    primary: {
      borderWidth: 2,
      borderColor: 'rgba(255,255,255,0.12)',
      backgroundColor: colors.buttonAccentBg,
    },
    destructive: { backgroundColor: colors.backgroundErrorSolid },
    secondary: {
      borderWidth: 1,
      borderColor: colors.borderPrimary,
      backgroundColor: colors.backgroundPrimary,
    },
    primaryLabel: createTextStyle(theme, 'textMd', 'semibold', 'textWhite'),
    secondaryLabel: createTextStyle(theme, 'textMd', 'semibold', 'textSecondary'),
  });
}
