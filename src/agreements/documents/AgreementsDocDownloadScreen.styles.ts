import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      screen: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: Spacing.LARGE,
        backgroundColor: colors.layoutBackgroundColor,
      },
      bar: { width: '90%' },
      link: { color: colors.carefulBlue500, textDecorationLine: 'underline' },
    });
  }
}
