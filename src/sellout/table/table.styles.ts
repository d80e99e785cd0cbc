import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      table: { marginBottom: Spacing.MEDIUM },
      loading: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, paddingVertical: 48 },
      titleBox: {
        padding: Spacing.SMALL,
        borderWidth: 1,
        borderBottomWidth: 0,
        borderColor: Color.BLACK_100,
        borderTopLeftRadius: Spacing.SMALL,
        borderTopRightRadius: Spacing.SMALL,
      },
      title: { fontSize: 16, fontWeight: '700', textAlign: 'center', color: Color.BLACK_800 },
      hint: {
        alignItems: 'center',
        justifyContent: 'center',
        height: 20,
        backgroundColor: Color.BLUE_100,
      },
      frame: {
        borderWidth: 1,
        borderTopWidth: 0,
        borderColor: Color.BLACK_100,
      },
      headerRow: { flexDirection: 'row', zIndex: 1 },
      headerCell: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        padding: Spacing.MEDIUM,
        backgroundColor: Color.TABLE_BACKGROUND_SECONDARY,
      },
      headerText: {
        marginLeft: 4,
        textAlign: 'center',
        fontSize: 13,
        fontWeight: '600',
        color: Color.BLACK_700,
      },
      row: { flexDirection: 'row', backgroundColor: Color.WHITE },
      oddRow: { backgroundColor: Color.BLACK_75 },
      cell: { justifyContent: 'center', paddingHorizontal: Spacing.MEDIUM },
      paddedCell: { paddingVertical: Spacing.SMALL },
      clipped: { overflow: 'hidden' },
      stickyTable: { flexDirection: 'row' },
      stickyColumn: {
        zIndex: 2,
        borderRightWidth: 1,
        borderColor: Color.BLACK_200,
        backgroundColor: Color.WHITE,
        shadowColor: Color.BLACK,
        shadowOffset: { width: 2, height: 0 },
        shadowOpacity: 0.1,
        shadowRadius: 3,
        elevation: 3,
      },
      separator: { width: 0, backgroundColor: Color.BLACK_100 },
      scrollingPart: { flex: 1 },
      // Cells that only measure the columns' widths take no height.
      sample: { height: 0, overflow: 'hidden' },
    });
  }
}
