import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { paddingTop: Spacing.LARGE, paddingHorizontal: Spacing.MEDIUM },
  sectionHeader: { marginBottom: Spacing.SMALL },
  cardRow: { flexDirection: 'row', alignItems: 'center', gap: Spacing.MEDIUM },
  cardColumn: { flex: 1, gap: Spacing.SMALL },
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  figures: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.SMALL },
  figure: { flexGrow: 1, flexBasis: 0 },
  percentage: { fontSize: 28 },
});
