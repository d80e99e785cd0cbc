import { StyleSheet } from 'react-native';
import { tabOffset } from '@/ui/components/Tab/tabOffset';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: Color.BLACK_50 },
      tabs: { marginTop: Spacing.SMALL, marginBottom: Spacing.MEDIUM },
      tab: { width: tabOffset },
      swipeArea: { flex: 1, paddingHorizontal: Spacing.MEDIUM },

      header: {
        position: 'absolute',
        zIndex: 1,
        top: 0,
        left: 0,
        right: 0,
        paddingHorizontal: Spacing.MEDIUM,
        paddingBottom: Spacing.MEDIUM,
        backgroundColor: Color.BLACK_50,
      },
      lastConnection: {
        fontFamily: ThemeFonts.OPEN_SANS_ITALIC,
        fontSize: 12,
        lineHeight: 15,
        color: colors.corporateBlack500,
      },
      controls: { gap: Spacing.SMALL },
      filters: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.SMALL },
      dailyScore: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
      },
      dailyScoreSwitch: {
        flexDirection: 'row',
        flexShrink: 1,
        alignItems: 'center',
        gap: Spacing.SMALL,
      },
      dailyScoreLabel: { flexShrink: 1 },

      oldScore: {
        ...padding(Spacing.SMALL, Spacing.MEDIUM),
        flexDirection: 'row',
        alignItems: 'center',
        gap: Spacing.SMALL,
        backgroundColor: Color.YELLOW_200,
      },
      oldScoreText: {
        flex: 1,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 13,
        lineHeight: 22,
        color: Color.YELLOW_900,
      },
      recentDay: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, textDecorationLine: 'underline' },
      recentDayPressed: { borderRadius: 40, backgroundColor: Color.PINK_DARK_TRANSPARENT },

      scoreInfo: { ...padding(0, Spacing.MEDIUM, Spacing.LARGE), gap: Spacing.SMALL },
      scoreInfoTitle: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 11,
        lineHeight: 16,
        textTransform: 'uppercase',
        color: colors.corporateBlack500,
      },
      scoreInfoText: {
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 22,
        color: colors.corporateBlack600,
      },
    });
  }
}
