import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      line: {
        flexGrow: 1,
        height: 1,
        minWidth: Spacing.MEDIUM,
        backgroundColor: colors.dividerLineColor,
      },
      noLine: { width: 0, flexGrow: 0, minWidth: 0 },
      text: {
        flexShrink: 1,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        color: colors.textColor,
      },
      childrenContentWrapper: { flexDirection: 'row', alignItems: 'center' },
      leftMargin: { marginLeft: Spacing.SMALL },
      horizontalMargin: { marginHorizontal: Spacing.SMALL },
      rightMargin: { marginRight: Spacing.SMALL },
    });
  }
}
