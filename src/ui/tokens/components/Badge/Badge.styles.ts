import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export const createStyles = (theme: TokenTheme) =>
  StyleSheet.create({
    container: {
      alignSelf: 'flex-start',
      paddingHorizontal: theme.spacing.md,
      paddingVertical: theme.spacing.xxs,
      borderWidth: 1,
      borderRadius: theme.borderRadii.full,
    },
    text: createTextStyle(theme, 'textXs', 'semibold', 'textSecondary'),
  });

export const getVariantStyles = ({ colors }: TokenTheme) => ({
  gray: {
    bg: colors.backgroundSecondary,
    border: colors.borderSecondary,
    text: colors.textSecondary,
  },
  brand: {
    bg: colors.backgroundBrand,
    border: colors.borderBrandSubtle,
    text: colors.textBrandSecondary,
  },
  error: {
    bg: colors.backgroundError,
    border: colors.borderErrorSubtle,
    text: colors.textErrorPrimary,
  },
  warning: {
    bg: colors.backgroundWarning,
    border: colors.borderWarningSubtle,
    text: colors.textWarningPrimary,
  },
  success: {
    bg: colors.backgroundSuccess,
    border: colors.borderSuccessSubtle,
    text: colors.textSuccessPrimary,
  },
});

export type BadgeVariant = keyof ReturnType<typeof getVariantStyles>;
