import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.WHITE },
  extraction: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: Spacing.SMALL,
    marginHorizontal: Spacing.MEDIUM,
  },
  extractionText: { flex: 1 },
  search: { flexDirection: 'row', marginHorizontal: Spacing.MEDIUM },
  searchInput: { flex: 1 },
  grouping: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: Spacing.SMALL,
    height: 40,
    marginTop: Spacing.SMALL,
    marginBottom: Spacing.MEDIUM,
    marginHorizontal: Spacing.MEDIUM,
  },
  groupBy: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EXTRA_SMALL,
    paddingHorizontal: Spacing.SMALL,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Color.BLUE_500,
  },
  glossaryTitle: { paddingHorizontal: Spacing.MEDIUM },
});
