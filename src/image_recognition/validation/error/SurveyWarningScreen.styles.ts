import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      screen: { flex: 1, paddingTop: Spacing.MEDIUM, backgroundColor: Color.BACKGROUND },
      heading: { marginHorizontal: Spacing.MEDIUM },
      content: {
        flex: 1,
        justifyContent: 'center',
        gap: Spacing.MEDIUM,
        padding: Spacing.LARGE,
        backgroundColor: this.theme.colors.background,
      },
    });
  }
}
