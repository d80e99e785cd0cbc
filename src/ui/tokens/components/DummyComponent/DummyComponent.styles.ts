import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = ({ spacing, typography }: TokenTheme) =>
  StyleSheet.create({
    box: { padding: spacing.md },
    text: { fontSize: typography.fontSize.textMd, lineHeight: typography.lineHeight.textMd },
  });
