import { StyleSheet } from 'react-native';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export const rangeColors: Record<ScoreStatusTypes, { bar: string; text: string }> = {
  [ScoreStatusTypes.CRITICAL]: { bar: Color.RED_600, text: Color.WHITE },
  [ScoreStatusTypes.WARNING]: { bar: Color.YELLOW_400, text: Color.YELLOW_800 },
  [ScoreStatusTypes.PERFECT]: { bar: Color.GREEN_700, text: Color.WHITE },
};

export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderRadius: 4 },
  count: { width: '20%', alignItems: 'flex-end', padding: Spacing.SMALL },
  range: { flex: 1, justifyContent: 'center', padding: Spacing.SMALL },
  line: { width: 1 },
  number: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, fontSize: 16, lineHeight: 22 },
  label: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, fontSize: 14, lineHeight: 19 },
  caption: { fontFamily: ThemeFonts.OPEN_SANS_REGULAR, fontSize: 12, lineHeight: 16 },
});
