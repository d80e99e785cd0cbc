import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      container: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: this.theme.colors.backgroundColor,
      },
      block: { marginHorizontal: Spacing.MASSIVE, marginTop: Spacing.MEDIUM },
    });
  }
}
