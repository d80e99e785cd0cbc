import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

const INNER_RING = 2;
const OUTER_RING = 4;
const RINGS = INNER_RING + OUTER_RING;

/** The styles of checkbox and radio button, which differ in `cornerRadius` and their mark. */
export function createChoiceStyles(theme: TokenTheme, cornerRadius: number) {
  const { colors, spacing } = theme;
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.lg },
    besideLabel: { marginTop: spacing.xxs },
    texts: { flexShrink: 1, gap: spacing.xxs },
    label: createTextStyle(theme, 'textMd', 'semibold', 'textSecondary'),
    supportingText: createTextStyle(theme, 'textMd', 'regular', 'textTertiary'),

    box: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 20,
      height: 20,
      borderWidth: 1,
      borderColor: colors.borderPrimary,
      borderRadius: cornerRadius,
    },
    checked: { borderColor: colors.buttonAccentBg, backgroundColor: colors.buttonAccentBg },
    disabled: { backgroundColor: colors.backgroundSecondary },

    outerRing: {
      // The negative margin puts the rings outside the box, so that the box doesn't move.
      margin: -RINGS,
      borderWidth: OUTER_RING,
      borderColor: colors.focusRing,
      borderRadius: cornerRadius + RINGS,
    },
    innerRing: {
      borderWidth: INNER_RING,
      borderColor: colors.backgroundPrimary,
      borderRadius: cornerRadius + INNER_RING,
    },
  });
}
