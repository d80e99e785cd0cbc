import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

/** The width of the columns left and right of the hint, whose buttons reach beyond them. */
const SIDE_WIDTH = 24;

export const styles = StyleSheet.create({
  content: { overflow: 'hidden', backgroundColor: Color.GREEN_50 },
  veil: { ...StyleSheet.absoluteFill },
  gradient: { flex: 1 },
  strip: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.GREEN_50,
  },
  columns: {
    flexDirection: 'row',
    gap: Spacing.SMALL,
    paddingHorizontal: Spacing.MEDIUM,
  },
  side: { width: SIDE_WIDTH, alignItems: 'center', paddingTop: Spacing.SMALL },
  corner: { width: 20, height: 35, alignItems: 'center', justifyContent: 'center' },
  sparkles: { opacity: 0.3 },
  // Not stretched: the height of this column's content becomes the height of the banner.
  middle: { flex: 1, alignSelf: 'flex-start', paddingTop: Spacing.MEDIUM },
  below: { alignItems: 'center', gap: Spacing.MEDIUM, paddingTop: Spacing.MEDIUM },
  direction: {
    flexGrow: 1,
    width: SIDE_WIDTH,
    maxHeight: 100,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  feedback: { alignItems: 'center', gap: Spacing.SMALL },
  answers: { flexDirection: 'row', gap: Spacing.MEDIUM },
  text: {
    color: Color.GREEN_900,
    fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
    fontSize: 13,
    lineHeight: 19,
  },
  button: { borderColor: Color.GREEN_800 },
  selectedButton: { backgroundColor: Color.GREEN_800 },
  selectedText: { color: Color.WHITE },
});
