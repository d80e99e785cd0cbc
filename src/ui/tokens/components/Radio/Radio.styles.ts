import { StyleSheet } from 'react-native';
import { createChoiceStyles } from '@/ui/tokens/components/choices/createChoiceStyles';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = (theme: TokenTheme) => ({
  ...createChoiceStyles(theme, theme.borderRadii.full),
  ...StyleSheet.create({
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: theme.colors.backgroundPrimary },
    disabledDot: { backgroundColor: theme.colors.borderPrimary },
  }),
});
