import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      header: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: Spacing.SMALL,
        paddingVertical: Spacing.SMALL,
        paddingHorizontal: Spacing.MEDIUM,
      },
      question: {
        flex: 1,
        color: colors.carefulBlue500,
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 16,
        lineHeight: 22,
      },
      answer: {
        padding: Spacing.MEDIUM,
        paddingTop: 0,
        color: colors.textColor,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 20,
      },
    });
  }
}
