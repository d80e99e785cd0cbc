import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

/** Header and body share their columns. */
export const tableStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.SMALL },
  // Dates and links never break, on a small phone neither.
  date: { flex: 1.5, minWidth: 60 },
  pos: { flex: 2, paddingHorizontal: Spacing.SMALL },
  alert: { flex: 2, paddingHorizontal: Spacing.SMALL },
  photo: { flex: 1, minWidth: 46 },
  headerDivider: { height: 2, backgroundColor: Color.BLACK_100 },
  rowDivider: { height: 1, backgroundColor: Color.BLACK_100 },
});
