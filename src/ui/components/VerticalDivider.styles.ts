import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      line: {
        height: '75%',
        alignSelf: 'center',
        width: 1,
        marginHorizontal: Spacing.SMALL,
        backgroundColor: this.theme.colors.dividerLineColor,
      },
    });
  }
}
