import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export const createStyles = (theme: TokenTheme) =>
  StyleSheet.create({
    column: { gap: theme.spacing.sm },
    labelRow: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.xxs },
    label: {
      ...createTextStyle(theme, 'textSm', 'medium', 'textSecondary'),
      flexShrink: 1,
    },
    asterisk: createTextStyle(theme, 'textSm', 'medium', 'textBrandTertiary'),
    hint: { ...createTextStyle(theme, 'textSm', 'regular', 'textTertiary'), width: '100%' },
  });
