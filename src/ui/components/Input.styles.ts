import { StyleSheet } from 'react-native';
import { noOutline } from '@/ui/theme/noOutline';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      container: { borderRadius: 4, backgroundColor: colors.inputBackground },
      field: {
        ...noOutline,
        flex: 1,
        padding: Spacing.SMALL,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 21,
        color: colors.inputText,
      },
    });
  }
}
