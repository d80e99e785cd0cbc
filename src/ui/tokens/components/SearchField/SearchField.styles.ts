import { StyleSheet } from 'react-native';
import { createBoxStyle } from '@/ui/tokens/components/fields/createBoxStyle';
import { createInputStyle } from '@/ui/tokens/components/fields/createInputStyle';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = (theme: TokenTheme) =>
  StyleSheet.create({
    box: { ...createBoxStyle(theme, {}, 2), paddingHorizontal: 14, paddingVertical: 10 },
    focused: createBoxStyle(theme, { isFocused: true }, 2),
    disabled: { backgroundColor: theme.colors.backgroundDisabledSubtle },
    input: createInputStyle(theme, 'medium'),
  });
