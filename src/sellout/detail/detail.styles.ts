import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.BLACK_50 },
  content: { padding: 16 },
  header: {
    marginBottom: Spacing.MEDIUM,
    padding: Spacing.MEDIUM,
    borderRadius: 8,
    backgroundColor: Color.WHITE,
    shadowColor: Color.BLACK,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation: 1,
  },
  title: { marginBottom: Spacing.SMALL },
  ean: { marginBottom: Spacing.SMALL },
  card: { borderRadius: 8, elevation: 1 },
  cardBody: { paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.MEDIUM },
  extraction: { marginBottom: Spacing.SMALL },
});
