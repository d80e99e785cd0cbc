import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    const inset = { paddingStart: Spacing.MASSIVE, paddingEnd: Spacing.MEDIUM };
    const text = { fontFamily: ThemeFonts.OPEN_SANS_REGULAR, fontSize: 12, lineHeight: 18 };
    return StyleSheet.create({
      // The list is wider than its cards: it would cut off their shadows.
      list: { flex: 1, marginHorizontal: -Spacing.EXTRA_SMALL },
      listContent: { paddingHorizontal: Spacing.EXTRA_SMALL },
      congratulations: { alignItems: 'center', marginBottom: Spacing.MEDIUM },

      cardHeader: {
        flexDirection: 'row',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
        padding: Spacing.MEDIUM,
      },
      cardText: { flex: 3, gap: Spacing.EXTRA_SMALL },
      cardTitle: {
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 16,
        lineHeight: 22,
        color: colors.corporateBlack900,
      },
      verdict: { ...text, color: colors.corporateBlack500 },
      chips: { flex: 1, alignItems: 'flex-end', gap: Spacing.EXTRA_SMALL },

      items: {
        ...inset,
        paddingVertical: Spacing.SMALL,
        backgroundColor: colors.pillarPerformanceConditionList,
      },
      itemDivider: {
        height: 1,
        marginVertical: Spacing.SMALL,
        backgroundColor: Color.GRAY_SOFT,
      },
      scoreType: {
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'flex-start',
        gap: Spacing.EXTRA_SMALL,
      },
      scoreTypeText: {
        flexShrink: 1,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 12,
        lineHeight: 16,
        color: colors.corporateBlack500,
      },
      row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.SMALL },
      rowText: { flex: 1, gap: Spacing.MINIMAL },
      conditionTitle: {
        ...text,
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        color: colors.pillarPerformanceItemsDialogTitle,
      },
      conditionText: { ...text, color: colors.pillarPerformanceItemsDialogText },
      bold: { fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      reported: { color: colors.carefulBlue700 },
      unreported: { color: colors.corporateBlack500 },
      points: { alignItems: 'flex-end', gap: Spacing.EXTRA_SMALL },
      summaryRow: {
        paddingBottom: Spacing.SMALL,
        borderBottomWidth: 1,
        borderBottomColor: colors.pillarPerformanceItemsDialogBodyBorder,
      },
      emptyGroup: { ...text, color: colors.corporateBlack500 },
      semibold: { fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD },

      groups: { backgroundColor: Color.BLACK_50 },
      groupsHeader: { ...inset, paddingVertical: Spacing.SMALL },
      groupDivider: { height: 1 },
      groupHeader: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: Spacing.SMALL,
        minHeight: 44,
        marginStart: Spacing.HUGE,
        padding: Spacing.SMALL,
        backgroundColor: Color.BLACK_75,
      },
      groupText: { flex: 1, alignItems: 'flex-start', gap: Spacing.EXTRA_SMALL },
      groupFrame: { overflow: 'hidden' },
      // Positioned absolutely, the content keeps its height while its frame opens and closes.
      groupContent: { position: 'absolute', width: '100%' },
      groupItems: { marginHorizontal: Spacing.LARGE, paddingStart: 48 - Spacing.LARGE },
    });
  }
}
