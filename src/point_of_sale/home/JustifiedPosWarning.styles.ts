import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  content: {
    // Absolute, so that the text keeps its full height while the frame opens and closes.
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Color.RED_100,
  },
  iconBox: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  text: {
    flex: 1,
    marginVertical: Spacing.MEDIUM,
    fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
    fontSize: 18,
    lineHeight: 18,
    textAlign: 'left',
    color: Color.RED_700,
  },
});
