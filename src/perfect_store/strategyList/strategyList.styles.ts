import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, size, StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

const CONTROL_SIZE = 40;

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    const thinLine = { borderColor: Color.BLACK_100 };
    return StyleSheet.create({
      header: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
        padding: Spacing.MEDIUM,
        backgroundColor: Color.WHITE,
      },
      count: {
        maxWidth: '45%',
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 14,
        lineHeight: 20,
        color: Color.BLACK_900,
      },
      controls: { flexDirection: 'row', flexShrink: 1, gap: Spacing.REGULAR },
      control: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        minHeight: CONTROL_SIZE,
        borderWidth: 1,
        borderRadius: 8,
        borderColor: colors.accentRegular,
      },
      sort: { flexShrink: 1, gap: Spacing.EXTRA_SMALL, paddingHorizontal: Spacing.REGULAR },
      sortText: {
        flexShrink: 1,
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 13,
        lineHeight: 18,
        color: colors.accentRegular,
      },
      filter: size(CONTROL_SIZE, CONTROL_SIZE),
      filterActive: { backgroundColor: colors.accentRegular },

      sortHeader: { backgroundColor: Color.BLACK_75 },
      rows: { backgroundColor: Color.WHITE },
      row: { padding: Spacing.MEDIUM },
      rowSelected: { backgroundColor: colors.carefulBlue100 },
      rowText: {
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 16,
        lineHeight: 24,
        color: Color.BLACK_900,
      },
      rowTextSelected: { color: colors.carefulBlue700 },

      clip: { flexShrink: 1, overflow: 'hidden' },
      pages: { flexShrink: 1, flexDirection: 'row' },
      page: { flexShrink: 1 },
      // Only the first page gives the sheet its height; the second scrolls within it.
      secondPage: { position: 'absolute', top: 0, bottom: 0 },
      pageHeader: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: Spacing.SMALL,
        padding: Spacing.MEDIUM,
      },
      pageTitle: {
        flex: 1,
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 18,
        lineHeight: 24,
        color: Color.BLACK_900,
      },
      pageBody: { flexShrink: 1, borderTopWidth: 1, borderBottomWidth: 1, ...thinLine },
      sections: { gap: Spacing.LARGE, padding: Spacing.MEDIUM },
      section: { gap: Spacing.SMALL },
      sectionTitle: {
        fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD,
        fontSize: 14,
        lineHeight: 20,
        color: Color.BLACK_900,
      },
      options: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.SMALL },
      footer: {
        flexDirection: 'row',
        gap: Spacing.SMALL,
        padding: Spacing.MEDIUM,
        backgroundColor: Color.WHITE,
      },
      footerButton: { flex: 1 },
      employeeButton: {
        ...padding(Spacing.REGULAR, Spacing.MEDIUM),
        flexDirection: 'row',
        alignItems: 'center',
        gap: Spacing.SMALL,
        minHeight: 44,
        borderWidth: 1,
        borderRadius: 36,
        backgroundColor: Color.WHITE,
        ...thinLine,
      },
      employeeSelected: {
        borderColor: colors.accentRegular,
        backgroundColor: colors.carefulBlue100,
      },
      employeeText: {
        flex: 1,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 14,
        lineHeight: 20,
        color: Color.BLACK_900,
      },
      employeeTextSelected: { color: colors.accentRegular },
    });
  }
}
