import type { Palette } from '@/ui/theme/LightTheme';

export type ThemeMode = 'light' | 'dark';

export interface Theme {
  /** Empty for what is drawn outside every provider. */
  dimens: { dialog_width?: number };
  colors: Palette;
}
