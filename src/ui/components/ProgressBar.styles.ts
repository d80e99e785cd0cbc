import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      container: {
        height: 7,
        borderRadius: 2,
        overflow: 'hidden',
        marginVertical: Spacing.EXTRA_SMALL,
        backgroundColor: colors.progressBarBackground,
      },
      filledArea: {
        position: 'absolute',
        top: 0,
        left: 0,
        height: 7,
        borderRadius: 2,
        backgroundColor: colors.progressBarFilledBackground,
      },
    });
  }
}
