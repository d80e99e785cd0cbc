import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

/** Header and body share their columns. */
export const tableStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.SMALL },
  date: { flex: 1.5 },
  pos: { flex: 2, paddingHorizontal: Spacing.SMALL },
  alert: { flex: 2, paddingHorizontal: Spacing.SMALL },
  photo: { flex: 1 },
  headerDivider: { height: 2, backgroundColor: Color.BLACK_100 },
  rowDivider: { height: 1, backgroundColor: Color.BLACK_100 },
});
