import { StyleSheet } from 'react-native';
import { createShadow } from '@/ui/tokens/foundation/createShadow';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export const ITEM_HEIGHT = 44;
export const ICON_SIZE = 20;

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      borderWidth: 1,
      borderColor: colors.borderPrimary,
      borderRadius: borderRadii.md,
      overflow: 'hidden',
      ...createShadow(theme, 1),
    },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: ITEM_HEIGHT,
      minHeight: 40,
      paddingVertical: spacing.md,
      paddingHorizontal: spacing.xl,
      backgroundColor: colors.backgroundPrimary,
    },
    leading: { gap: spacing.sm, paddingLeft: 14, paddingRight: spacing.xl },
    only: { paddingHorizontal: spacing.lg },
    divided: { borderRightWidth: 1, borderRightColor: colors.borderPrimary },
    selected: { backgroundColor: colors.backgroundActive },
    disabled: { opacity: 0.4 },
    icon: { width: ICON_SIZE, height: ICON_SIZE, overflow: 'hidden' },
    label: createTextStyle(theme, 'textSm', 'semibold', 'textSecondary'),
    selectedLabel: { color: colors.textSecondaryHover },
    disabledLabel: { color: colors.textDisabled },
  });
}
