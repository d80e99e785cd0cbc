import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      row: {
        paddingTop: Spacing.SMALL,
        borderBottomWidth: 1,
        borderBottomColor: colors.corporateBlack100,
      },
      title: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 16,
        lineHeight: 21,
        color: colors.textColor,
      },
      address: { color: colors.corporateBlack500 },
    });
  }
}
