import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_50 },
  content: { gap: Spacing.REGULAR, paddingBottom: Spacing.MASSIVE },
  card: { marginHorizontal: Spacing.MEDIUM },
});
