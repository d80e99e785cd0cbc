import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

/** The height of a radio button's cell and of the row beside it, so that both stay aligned. */
const CELL_HEIGHT = 60;

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      card: {
        borderRadius: 4,
        backgroundColor: colors.cardBackgroundColor,
        shadowColor: Color.BLACK_75,
        shadowOffset: { width: 0, height: 1 },
        shadowOpacity: 1,
        shadowRadius: 2,
        elevation: 1,
      },
      bold: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, color: colors.corporateBlack900 },

      scores: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
      score: { fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD, fontSize: 14, lineHeight: 19 },
      scoreMax: { color: colors.cardBodyScoreFraction },

      period: { flexDirection: 'row', alignItems: 'center', padding: Spacing.MEDIUM },
      periodTexts: { flex: 1, marginStart: Spacing.MEDIUM },
      periodLine: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
      periodText: {
        flexShrink: 1,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 12,
        lineHeight: 16,
        color: colors.corporateBlack500,
      },
      periodScore: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, fontSize: 20, lineHeight: 28 },

      itemName: { fontSize: 14, lineHeight: 19 },
      noData: {
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 19,
        color: colors.corporateBlack900,
        opacity: 0.3,
      },

      listTitle: { marginBottom: Spacing.MEDIUM, fontSize: 16, lineHeight: 22 },
      list: { flexDirection: 'row', gap: Spacing.MEDIUM },
      table: { flex: 1 },
      cell: { height: CELL_HEIGHT, justifyContent: 'center' },
      row: {
        height: 52,
        justifyContent: 'center',
        marginHorizontal: Spacing.EXTRA_SMALL,
        paddingHorizontal: 12,
        borderRadius: 4,
      },
      selectedRow: { backgroundColor: colors.carefulBlue100 },
      // Positioned absolutely, so that the divider doesn't make its cell higher.
      divider: {
        position: 'absolute',
        bottom: 0,
        start: Spacing.MEDIUM,
        end: Spacing.MEDIUM,
        height: 1,
        backgroundColor: colors.strategySelectorDivider,
      },

      date: { marginTop: Spacing.LARGE, marginBottom: Spacing.MEDIUM, gap: Spacing.SMALL },
      dateTitle: { fontSize: 18, lineHeight: 25 },
    });
  }
}
