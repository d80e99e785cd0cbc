import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      backdrop: {
        flex: 1,
        justifyContent: 'center',
        paddingHorizontal: Spacing.MEDIUM + Spacing.MASSIVE,
        backgroundColor: Color.BACKDROP_COLOR,
      },
      card: {
        alignItems: 'center',
        padding: Spacing.MEDIUM,
        borderRadius: 8,
        backgroundColor: Color.WHITE,
      },
      buttons: { alignSelf: 'stretch' },
    });
  }
}
