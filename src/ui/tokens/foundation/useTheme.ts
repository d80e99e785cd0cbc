import { createContext, useContext } from 'react';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { theme } from '@/ui/tokens/foundation/themes';

export const TokenThemeContext = createContext<TokenTheme>(theme);

/** The nearest provider's theme; without one, the light theme. */
export const useTheme = (): TokenTheme => useContext(TokenThemeContext);
