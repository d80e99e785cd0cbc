import type { Palette } from '@/ui/theme/LightTheme';

export type ThemeMode = 'light' | 'dark';

export interface Theme {
  /** Empty for components outside a `ThemeProvider`. */
  dimens: { dialog_width?: number };
  colors: Palette;
}
