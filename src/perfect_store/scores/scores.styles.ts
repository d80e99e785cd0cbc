import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      dateText: { fontSize: 12, fontWeight: '700', color: colors.corporateBlack400 },
      // As wide as the text, so that the tip's arrow points at the text.
      formulaBox: { alignSelf: 'flex-start' },
      formula: { flexDirection: 'row', alignItems: 'center' },
      formulaText: {
        flexShrink: 1,
        fontSize: 12,
        lineHeight: 14,
        color: colors.corporateBlack500,
      },
      bold: { fontWeight: '700' },
      formulaIcon: { color: colors.corporateBlack600 },
      tip: { maxWidth: 188 },
      dateHeader: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
      },
      captions: { flexShrink: 1 },
      breakdown: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        columnGap: Spacing.SMALL,
      },
      labeledScore: { flexDirection: 'row', alignItems: 'baseline' },
      scoreValue: { fontWeight: '700', color: Color.BLUE_600 },
      chipText: { fontSize: 14, fontWeight: '700' },
      scoreLabel: { fontSize: 12, fontWeight: '700', fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      info: { color: colors.carefulBlue700 },
      danger: { color: colors.immersiveRed700 },
      success: { color: colors.green700 },
      disabled: { color: colors.corporateBlack500 },
      seeAll: {
        ...padding(Spacing.EXTRA_SMALL, Spacing.SMALL),
        flexDirection: 'row',
        alignItems: 'center',
        borderWidth: 1,
        borderRadius: 4,
        borderColor: Color.BLUE_500,
      },
    });
  }
}
