import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

/** Used by the table's header and rows, so that their columns line up. */
export const tableStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.SMALL },
  // Wide enough that dates and links never break, not even on a small phone.
  date: { flex: 1.5, minWidth: 60 },
  pos: { flex: 2, paddingHorizontal: Spacing.SMALL },
  alert: { flex: 2, paddingHorizontal: Spacing.SMALL },
  photo: { flex: 1, minWidth: 46 },
  headerDivider: { height: 2, backgroundColor: Color.BLACK_100 },
  rowDivider: { height: 1, backgroundColor: Color.BLACK_100 },
});
