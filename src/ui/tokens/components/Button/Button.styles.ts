import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

const FAINT_WHITE = 'rgba(255, 255, 255, 0.12)';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sm,
      paddingHorizontal: spacing.xl,
      paddingVertical: 10,
      borderRadius: borderRadii['2xl'],
      overflow: 'hidden',
    },
    iconOnly: {
      width: 44,
      height: 44,
      paddingHorizontal: spacing.lg,
      paddingVertical: spacing.lg,
      borderRadius: borderRadii.md,
    },
    label: {
      ...createTextStyle(theme, 'textMd', 'semibold', 'textSecondary'),
      flexShrink: 1,
      paddingHorizontal: spacing.xxs,
    },

    primary: { borderWidth: 2, borderColor: FAINT_WHITE, backgroundColor: colors.buttonAccentBg },
    primaryLoading: { backgroundColor: colors.buttonAccentBgHover },
    primaryDisabled: {
      borderWidth: 1,
      borderColor: colors.borderDisabledSubtle,
      backgroundColor: colors.backgroundDisabled,
    },
    secondary: {
      borderWidth: 1,
      borderColor: colors.borderPrimary,
      backgroundColor: colors.backgroundPrimary,
    },
    secondaryLoading: { backgroundColor: colors.backgroundHoverPrimary },
    secondaryDisabled: { borderColor: colors.borderDisabledSubtle },
    link: { backgroundColor: 'transparent' },

    primaryLabel: { color: colors.textWhite },
    secondaryLabel: { color: colors.textSecondary },
    linkLabel: { color: colors.textLink },
    disabledLabel: { color: colors.textDisabled },
    underlined: { textDecorationLine: 'underline' },
  });
}
