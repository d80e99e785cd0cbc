import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      column: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
      short: { maxHeight: 300 },
      tall: { height: 300 },
      narrow: { maxWidth: 300 },
      topSpace: { paddingTop: Spacing.LARGE },
      title: {
        marginVertical: Spacing.SMALL,
        textAlign: 'center',
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 16,
        lineHeight: 22,
        color: colors.corporateBlack500,
      },
      label: {
        textAlign: 'center',
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 16,
        lineHeight: 22,
        color: colors.corporateBlack400,
      },
      button: { marginTop: Spacing.LARGE },
    });
  }
}
