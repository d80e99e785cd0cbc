import { useContext } from 'react';
import { ThemeContext, type ThemeContextValue } from '@/ui/theme/ThemeContext';

export function useTheme(): ThemeContextValue {
  const value = useContext(ThemeContext);
  if (!value) throw new Error('useTheme() must be called within ThemeProvider');
  return value;
}
