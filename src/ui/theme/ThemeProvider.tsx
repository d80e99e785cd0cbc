import { useState, type ReactNode } from 'react';
import { Appearance } from 'react-native';
import { createTheme } from '@/ui/theme/createTheme';
import type { ThemeMode } from '@/ui/theme/Theme';
import { ThemeContext } from '@/ui/theme/ThemeContext';

interface ThemeProviderProps {
  initialScheme?: ThemeMode;
  children?: ReactNode;
}

export function ThemeProvider({ initialScheme, children }: ThemeProviderProps) {
  const [mode, setMode] = useState(() => initialScheme ?? getDeviceMode());
  const swapTheme = () => setMode((current) => (current === 'light' ? 'dark' : 'light'));

  return (
    <ThemeContext.Provider
      value={{ mode, theme: createTheme(mode), changeTheme: setMode, swapTheme }}
    >
      {children}
    </ThemeContext.Provider>
  );
}

function getDeviceMode(): ThemeMode | undefined {
  const scheme = Appearance.getColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : undefined;
}
