import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { noOutline } from '@/ui/theme/noOutline';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      box: {
        flex: 1,
        minHeight: 44,
        gap: Spacing.SMALL,
        paddingHorizontal: Spacing.SMALL,
        borderRadius: 4,
        backgroundColor: Color.GRAY_LIGHT_200,
      },
      field: {
        ...noOutline,
        flex: 1,
        minWidth: 0,
        paddingVertical: Spacing.SMALL,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 21,
        color: this.theme.colors.inputText,
      },
      disabled: { color: Color.BLACK_200 },
    });
  }
}
