import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { darkTheme, theme } from '@/ui/tokens/foundation/themes';
import { TokenThemeContext } from '@/ui/tokens/foundation/useTheme';

interface ThemeProviderProps {
  /** Replaces the theme that follows the phone's light or dark mode. */
  overrideTheme?: TokenTheme;
  children?: ReactNode;
}

export function ThemeProvider({ overrideTheme, children }: ThemeProviderProps) {
  const systemTheme = useColorScheme() === 'dark' ? darkTheme : theme;
  return (
    <TokenThemeContext.Provider value={overrideTheme ?? systemTheme}>
      {children}
    </TokenThemeContext.Provider>
  );
}
