import type { TextStyle } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { typography as allTypography } from '@/ui/tokens/foundation/scales';

/** The style of nearly all texts of the second design system. */
export const createTextStyle = (
  { colors, typography }: TokenTheme,
  size: keyof TokenTheme['typography']['fontSize'],
  weight: keyof TokenTheme['typography']['fontWeight'],
  color: keyof TokenTheme['colors'],
) =>
  ({
    fontFamily: allTypography.fontFamily.body,
    includeFontPadding: false,
    fontSize: typography.fontSize[size],
    lineHeight: typography.lineHeight[size],
    fontWeight: typography.fontWeight[weight],
    color: colors[color],
  }) satisfies TextStyle;
