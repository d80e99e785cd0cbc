import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  content: { gap: Spacing.MEDIUM, paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.LARGE },
  header: { gap: Spacing.EXTRA_SMALL },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
  wide: { flex: 2 },
  narrow: { flex: 1, textAlign: 'center' },
  products: { flex: 2, flexDirection: 'row', alignItems: 'center', gap: Spacing.EXTRA_SMALL },
  productNames: { flexShrink: 1 },
});
