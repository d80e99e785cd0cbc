import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse, StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'center',
        paddingVertical: 12,
        paddingStart: 24,
        paddingEnd: 16,
      },
      selectedRow: { backgroundColor: Color.BLACK_75 },
      period: {
        flexShrink: 1,
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 14,
        lineHeight: 21,
        color: Color.BLACK_600,
      },
      dot: {
        ...ellipse(6),
        marginHorizontal: Spacing.SMALL,
        backgroundColor: this.theme.colors.carefulBlue500,
      },
      selected: {
        fontFamily: ThemeFonts.OPEN_SANS_ITALIC,
        fontSize: 12,
        lineHeight: 18,
        color: Color.BLACK_500,
      },
    });
  }
}
