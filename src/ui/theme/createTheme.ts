import { DarkTheme } from '@/ui/theme/DarkTheme';
import { LightTheme, type Palette } from '@/ui/theme/LightTheme';
import type { Theme, ThemeMode } from '@/ui/theme/Theme';

const dimens = { dialog_width: 200 };

const palettes: Record<ThemeMode, Palette> = { light: LightTheme, dark: DarkTheme };

/** Both modes have the light palette until the dark one is released. */
const themes: Record<ThemeMode, Theme> = {
  light: { dimens, colors: palettes.light },
  dark: { dimens, colors: palettes.light },
};

/** Gives the same object each time, since `useStyles` keeps a style table for each theme. */
export const createTheme = (mode: ThemeMode = 'light'): Theme => themes[mode];
