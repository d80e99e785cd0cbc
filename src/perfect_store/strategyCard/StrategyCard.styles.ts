import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      card: {
        marginTop: 2,
        marginBottom: 4,
        borderRadius: 8,
        backgroundColor: colors.cardBackgroundColor,
        shadowColor: Color.BLACK,
        shadowOffset: { width: 0, height: 1 },
        shadowOpacity: 0.18,
        shadowRadius: 2,
        elevation: 2,
      },
      // A view of its own cuts the corners: on the card itself, that would cut off its shadow, too.
      clip: { overflow: 'hidden', borderRadius: 8 },
      touchable: { flexDirection: 'row' },
      statusBorder: { width: 4 },
      column: { flex: 1, paddingTop: Spacing.MEDIUM },
      content: { paddingStart: 17, paddingEnd: 20 },
      titleRow: {
        flexDirection: 'row',
        alignItems: 'flex-start',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
        minHeight: 45,
      },
      title: {
        flexShrink: 1,
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 16,
        lineHeight: 22,
        color: Color.BLACK_900,
      },
      bonusTag: { textTransform: 'uppercase' },
      scoreRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
      points: { flexShrink: 1, color: Color.BLACK_400, fontSize: 18 },
      achieved: { fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD, fontSize: 26 },
      period: {
        marginTop: Spacing.SMALL,
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 12,
        lineHeight: 18,
        color: Color.BLACK_500,
      },
      employee: {
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 12,
        lineHeight: 18,
        color: Color.BLACK_400,
      },
      bonus: { minHeight: 45, justifyContent: 'center' },
      divider: { height: 1, marginTop: Spacing.SMALL, backgroundColor: Color.BLACK_100 },
      footerText: { color: colors.cardFooterText },
    });
  }
}
