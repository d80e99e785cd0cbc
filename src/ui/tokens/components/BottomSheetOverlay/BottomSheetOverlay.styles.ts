import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const PDV_BUILDING_ICON_SIZE = 24;

export function createStyles({ colors, spacing, borderRadii, typography }: TokenTheme) {
  const { fontSize, lineHeight, fontWeight } = typography;
  return StyleSheet.create({
    container: StyleSheet.absoluteFill,
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.backgroundOverlay, opacity: 0 },
    panel: { position: 'absolute', right: 0, bottom: 0, left: 0, opacity: 0 },
    stretchedSheet: { flex: 1 },
    pdv: {
      flexDirection: 'row',
      gap: spacing.lg,
      paddingHorizontal: spacing.xl,
      paddingBottom: spacing.sm,
    },
    pdvCircle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 48,
      height: 48,
      borderWidth: 1,
      borderColor: colors.borderSecondary,
      borderRadius: borderRadii.full,
      backgroundColor: colors.backgroundTertiary,
    },
    pdvTexts: { flex: 1 },
    pdvName: {
      fontSize: fontSize.textMd,
      lineHeight: lineHeight.textMd,
      fontWeight: fontWeight.semibold,
      color: colors.textPrimary,
    },
    pdvAddress: {
      fontSize: fontSize.textSm,
      lineHeight: lineHeight.textSm,
      fontWeight: fontWeight.regular,
      color: colors.textTertiary,
    },
  });
}
