import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      titleView: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.SMALL },
      // Lets a long title break its line beside an icon.
      titleWidth: { flexShrink: 1 },
      title: {
        fontSize: 18,
        lineHeight: 22,
        fontWeight: '700',
        color: this.theme.colors.corporateBlack900,
      },
      lastUpdate: {
        fontSize: 12,
        lineHeight: 15,
        fontFamily: ThemeFonts.OPEN_SANS_ITALIC,
        color: Color.BLACK_500,
      },
    });
  }
}
