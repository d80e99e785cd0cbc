import { StyleSheet, type ViewStyle } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';
import { noOutline } from '@/ui/theme/noOutline';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  const createBand = (reach: number, backgroundColor: string): ViewStyle => ({
    position: 'absolute',
    top: -reach,
    right: -reach,
    bottom: -reach,
    left: -reach,
    borderRadius: borderRadii.full,
    backgroundColor,
  });

  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.lg },
    /** No outline: the bands round the track show the focus. */
    target: noOutline,
    outerBand: createBand(6, colors.borderDisabledSubtle),
    innerBand: createBand(2, colors.backgroundPrimary),
    track: {
      alignItems: 'flex-start',
      width: 44,
      height: 24,
      padding: spacing.xxs,
      borderRadius: borderRadii.full,
      backgroundColor: colors.backgroundTertiary,
    },
    on: { alignItems: 'flex-end', backgroundColor: colors.buttonAccentBg },
    disabledTrack: { backgroundColor: colors.backgroundDisabled },
    thumb: {
      width: 20,
      height: 20,
      borderRadius: borderRadii.full,
      backgroundColor: colors.backgroundPrimary,
      shadowColor: 'rgba(10, 13, 18, 0.1)',
      shadowOffset: { width: 0, height: 1 },
      shadowOpacity: 1,
      shadowRadius: 2,
      elevation: 2,
    },
    disabledThumb: { backgroundColor: colors.toggleButtonFgDisabled },
    texts: { flex: 1, gap: spacing.xxs },
    label: createTextStyle(theme, 'textMd', 'medium', 'textSecondary'),
    supportingText: createTextStyle(theme, 'textMd', 'regular', 'textTertiary'),
  });
}
