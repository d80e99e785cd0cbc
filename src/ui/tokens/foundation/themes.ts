import { colorTokens } from '@/ui/tokens/foundation/colorTokens';
import { createTokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const theme = createTokenTheme(colorTokens.mirvo);
export const kestruneTheme = createTokenTheme(colorTokens.kestrune);
export const darkTheme = createTokenTheme(colorTokens.mirvosDarkmode);
