import { StyleSheet } from 'react-native';
import { createBoxStyle } from '@/ui/tokens/components/fields/createBoxStyle';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export const createStyles = (theme: TokenTheme, isDisabled: boolean) =>
  StyleSheet.create({
    box: {
      ...createBoxStyle(theme, { isDisabled }, 2),
      paddingHorizontal: 14,
      paddingVertical: 10,
    },
    value: {
      ...createTextStyle(theme, 'textMd', 'medium', isDisabled ? 'textDisabled' : 'textPrimary'),
      flex: 1,
    },
    placeholder: {
      ...createTextStyle(
        theme,
        'textMd',
        'regular',
        isDisabled ? 'textDisabled' : 'textPlaceholder',
      ),
      flex: 1,
    },
    window: { flex: 1, justifyContent: 'flex-end' },
    options: { flexGrow: 0, flexShrink: 1 },
  });
