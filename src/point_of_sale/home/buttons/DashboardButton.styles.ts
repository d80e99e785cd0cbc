import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const color = this.mode === 'light' ? Color.BLUE_500 : Color.BLUE_300;
    return StyleSheet.create({
      container: { flexGrow: 1 },
      touchable: {
        flexGrow: 1,
        alignItems: 'center',
        borderWidth: 1,
        borderRadius: 4,
        borderColor: color,
        paddingHorizontal: Spacing.SMALL,
        paddingBottom: Spacing.SMALL,
      },
      icon: {
        minHeight: 28,
        marginTop: Spacing.MEDIUM,
        marginBottom: Spacing.SMALL,
        alignItems: 'center',
        justifyContent: 'center',
      },
      title: { marginTop: Spacing.EXTRA_SMALL },
      text: { color },
    });
  }
}
