import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: Color.BLACK },
      root: { flex: 1 },
      photos: { flex: 1, backgroundColor: Color.BLACK },
      page: {
        flex: 1,
        padding: Spacing.MEDIUM,
        backgroundColor: this.theme.colors.backgroundColor,
      },
      message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    });
  }
}
