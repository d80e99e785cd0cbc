import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    const bold = { fontFamily: ThemeFonts.OPEN_SANS_BOLD, fontSize: 12, lineHeight: 16 };
    return StyleSheet.create({
      section: {
        minHeight: 300,
        padding: Spacing.MEDIUM,
        borderRadius: 4,
        backgroundColor: colors.cardBackgroundColor,
        shadowColor: Color.BLACK_75,
        shadowOffset: { width: 0, height: 2 },
        shadowOpacity: 1,
        shadowRadius: 4,
        elevation: 4,
      },
      title: {
        marginBottom: Spacing.SMALL,
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 16,
        lineHeight: 22,
        color: colors.corporateBlack900,
      },

      buttons: { flexDirection: 'row', gap: Spacing.SMALL, marginBottom: Spacing.MEDIUM },

      // Rows touch each other, so only their own height can make them easy to press.
      row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: Spacing.SMALL },
      score: { width: 40, alignItems: 'center' },
      scoreText: { ...bold, textAlign: 'center' },
      noScore: { width: 10.6, height: 2.6, backgroundColor: colors.corporateBlack400 },
      name: { ...bold, flex: 1, color: colors.corporateBlack700 },
      chevron: {
        padding: Spacing.EXTRA_SMALL,
        borderRadius: 4,
        backgroundColor: colors.carefulBlue50,
      },

      dots: { marginTop: Spacing.MEDIUM },

      empty: { height: 300, alignItems: 'center', justifyContent: 'center' },
      emptyTitle: {
        marginVertical: Spacing.SMALL,
        textAlign: 'center',
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 16,
        lineHeight: 22,
        color: colors.corporateBlack500,
      },
      emptyText: {
        maxWidth: 300,
        marginBottom: Spacing.LARGE,
        textAlign: 'center',
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 19,
        color: colors.corporateBlack400,
      },
      emptyButton: { width: 200 },
      emptyIcon: { color: colors.corporateBlack300 },
    });
  }
}
