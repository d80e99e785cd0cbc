import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK },
  header: { padding: Spacing.MEDIUM, paddingBottom: Spacing.SMALL },
  camera: { flex: 1 },
  toolbar: { paddingVertical: Spacing.LARGE },
  protocols: { paddingTop: Spacing.SMALL, paddingBottom: Spacing.EXTRA_SMALL },
  footer: { paddingVertical: Spacing.MEDIUM },
});
