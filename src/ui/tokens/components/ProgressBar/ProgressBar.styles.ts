import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = ({ colors, spacing, borderRadii, typography }: TokenTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.lg },
    track: {
      flex: 1,
      height: 8,
      borderRadius: borderRadii.full,
      backgroundColor: colors.backgroundQuaternary,
      overflow: 'hidden',
    },
    fill: { height: 8, borderRadius: borderRadii.full, backgroundColor: colors.fgBrandPrimary },
    label: {
      fontSize: typography.fontSize.textSm,
      lineHeight: typography.lineHeight.textSm,
      fontWeight: typography.fontWeight.medium,
      color: colors.textSecondary,
    },
  });
