import { DarkTheme } from '@/ui/theme/DarkTheme';
import { LightTheme, type Palette } from '@/ui/theme/LightTheme';
import type { Theme, ThemeMode } from '@/ui/theme/Theme';

const dimens = { dialog_width: 200 };

const palettes: Record<ThemeMode, Palette> = { light: LightTheme, dark: DarkTheme };

/** Every mode draws in the light palette until the dark one is released. */
export const createTheme: (mode?: ThemeMode) => Theme = () => ({ dimens, colors: palettes.light });
