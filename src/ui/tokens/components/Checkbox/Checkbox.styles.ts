import { createChoiceStyles } from '@/ui/tokens/components/choices/createChoiceStyles';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

export const createStyles = (theme: TokenTheme) => createChoiceStyles(theme, theme.borderRadii.sm);
