import { StyleSheet } from 'react-native';
import { FontSize } from '@/ui/theme/FontSize';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      container: { flexDirection: 'row', alignItems: 'center' },
      date: {
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: FontSize.SMALL,
        lineHeight: 16,
        fontWeight: '700',
        color: this.theme.colors.corporateBlack400,
      },
    });
  }
}
