import { createContext } from 'react';
import { LightTheme } from '@/ui/theme/LightTheme';
import type { Theme, ThemeMode } from '@/ui/theme/Theme';

export interface ThemeContextValue {
  /** Undefined when neither the caller nor the device sets a colour scheme. */
  mode?: ThemeMode;
  theme: Theme;
  changeTheme: (mode: ThemeMode) => void;
  swapTheme: () => void;
}

export const ThemeContext = createContext<ThemeContextValue>({
  mode: 'light',
  theme: { dimens: {}, colors: LightTheme },
  changeTheme: () => {},
  swapTheme: () => {},
});
