import { StyleSheet } from 'react-native';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      title: {
        fontSize: 34,
        lineHeight: 36,
        fontWeight: '700',
        color: colors.cardBodyScoreFraction,
      },
      label: {
        fontSize: 11,
        lineHeight: 16,
        fontWeight: '700',
        textTransform: 'uppercase',
        color: colors.cardBodyScoreLabel,
      },
    });
  }
}
