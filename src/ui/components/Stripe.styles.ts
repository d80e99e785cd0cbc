import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  container: { height: '100%', width: Spacing.EXTRA_SMALL, marginHorizontal: Spacing.SMALL },
});
