import type { ViewStyle } from 'react-native';
import { createShadow } from '@/ui/tokens/foundation/createShadow';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export interface FieldState {
  isFocused?: boolean;
  hasError?: boolean;
  isDisabled?: boolean;
}

/** The style of the box in which the user types, or which the user presses. */
export function createBoxStyle(
  theme: TokenTheme,
  { isFocused = false, hasError = false, isDisabled = false }: FieldState,
  shadowRadius: number,
) {
  const { colors, spacing, borderRadii } = theme;
  const isMarked = isFocused && !hasError;
  const borderColor = isMarked ? colors.borderBrand : colors.borderPrimary;
  return {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    borderWidth: isMarked ? 2 : 1,
    // The thicker border grows outwards, so that nothing moves when the field gets the focus.
    margin: isMarked ? -1 : 0,
    borderColor: hasError ? colors.borderError : borderColor,
    borderRadius: borderRadii.md,
    backgroundColor: isDisabled ? colors.backgroundSecondary : colors.backgroundPrimary,
    ...createShadow(theme, shadowRadius),
  } satisfies ViewStyle;
}
