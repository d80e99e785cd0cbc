import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { noOutline } from '@/ui/theme/noOutline';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { inputText, inputPlaceholder } = this.theme.colors;
    return StyleSheet.create({
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        height: 40,
        paddingRight: Spacing.SMALL,
        borderRadius: 4,
      },
      filled: { backgroundColor: Color.BLACK_75 },
      light: { borderWidth: 1, borderColor: Color.BLACK_100 },
      field: {
        ...noOutline,
        flex: 1,
        minWidth: 0,
        height: '100%',
        paddingHorizontal: Spacing.SMALL,
        paddingVertical: 0,
        color: inputText,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
      },
      placeholder: { color: inputPlaceholder },
    });
  }
}
