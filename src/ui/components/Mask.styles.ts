import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { DEFAULT_MASK_Z_INDEX } from '@/ui/theme/StylesFactory';

export const styles = StyleSheet.create({
  container: { ...StyleSheet.absoluteFill, zIndex: DEFAULT_MASK_Z_INDEX },
  black: { backgroundColor: Color.BLACK },
  white: { backgroundColor: Color.WHITE },
  defaultOpacity: { opacity: 0.7 },
  thinOpacity: { opacity: 0.3 },
  thickOpacity: { opacity: 0.9 },
});
