import type { ViewStyle } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';

/** The thin shadow under text fields and buttons. */
export const createShadow = ({ colors }: TokenTheme, radius: number) =>
  ({
    shadowColor: colors.shadowXs,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 1,
    shadowRadius: radius,
    elevation: 1,
  }) satisfies ViewStyle;
