import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      container: { padding: Spacing.MEDIUM },
      text: { color: colors.textColor },
      link: { color: colors.carefulBlue500, textDecorationLine: 'underline' },
    });
  }
}
