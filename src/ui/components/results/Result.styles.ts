import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      container: { alignItems: 'center', justifyContent: 'center' },
      circle: {
        borderRadius: 50,
        alignItems: 'center',
        justifyContent: 'center',
        marginBottom: Spacing.MEDIUM,
        padding: Spacing.MEDIUM + Spacing.EXTRA_SMALL,
      },
      default: { backgroundColor: colors.corporateBlack300 },
      info: { backgroundColor: colors.carefulBlue500 },
      error: { backgroundColor: colors.immersiveRed500 },
      success: { backgroundColor: colors.green500 },
      waiting: { backgroundColor: colors.corporateBlack400 },
      warning: { backgroundColor: colors.yellow600 },
      full: { flexGrow: 1, height: '100%' },
    });
  }
}
