import { StyleSheet } from 'react-native';
import { createBoxStyle, type FieldState } from '@/ui/tokens/components/fields/createBoxStyle';
import { createInputStyle } from '@/ui/tokens/components/fields/createInputStyle';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = (theme: TokenTheme, state: FieldState) =>
  StyleSheet.create({
    box: {
      ...createBoxStyle(theme, state, 2),
      alignItems: 'flex-start',
      paddingHorizontal: 14,
      paddingVertical: theme.spacing.lg,
      overflow: 'hidden',
    },
    input: {
      ...createInputStyle(theme, 'regular', state.isDisabled ? 'textDisabled' : 'textPrimary'),
      lineHeight: theme.typography.lineHeight.textMd,
      textAlignVertical: 'top',
    },
  });
