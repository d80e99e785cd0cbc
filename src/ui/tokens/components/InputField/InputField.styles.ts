import { StyleSheet } from 'react-native';
import { createBoxStyle, type FieldState } from '@/ui/tokens/components/fields/createBoxStyle';
import { createInputStyle } from '@/ui/tokens/components/fields/createInputStyle';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = (theme: TokenTheme, state: FieldState) =>
  StyleSheet.create({
    box: {
      ...createBoxStyle(theme, state, 1),
      paddingHorizontal: theme.spacing.lg,
      paddingVertical: theme.spacing.md,
    },
    input: createInputStyle(theme, 'regular'),
    leadingIcon: { width: 20, height: 20 },
    help: { width: 16, height: 16 },
  });
