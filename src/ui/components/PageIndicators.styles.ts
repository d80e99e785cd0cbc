import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';

export const styles = StyleSheet.create({
  container: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.MEDIUM },
  indicator: ellipse(8),
});
