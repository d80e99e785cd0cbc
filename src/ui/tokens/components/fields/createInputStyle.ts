import type { TextStyle } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';
import { noOutline } from '@/ui/theme/noOutline';

/** The style of the text field inside its box. The box shows the focus. */
export function createInputStyle(
  theme: TokenTheme,
  weight: 'regular' | 'medium',
  color: keyof TokenTheme['colors'] = 'textPrimary',
) {
  // With a line height, iOS draws a single line too low.
  const { lineHeight, ...text } = createTextStyle(theme, 'textMd', weight, color);
  return {
    ...text,
    flex: 1,
    minWidth: 0,
    minHeight: lineHeight,
    padding: 0,
    ...noOutline,
  } satisfies TextStyle;
}
