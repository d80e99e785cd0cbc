import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { Styles } from '@/perfect_store/scores/scores.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface ScoreLabelProps {
  style?: StyleProp<TextStyle>;
  color: 'info' | 'danger' | 'success' | 'disabled';
  value: ReactNode;
}

export function ScoreLabel({ style, color, value }: ScoreLabelProps) {
  const styles = useStyles(Styles);
  return <Text style={[styles.scoreLabel, styles[color], style]}>{value}</Text>;
}
