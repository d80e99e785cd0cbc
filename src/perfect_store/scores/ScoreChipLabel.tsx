import type { ComponentProps, ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { Styles } from '@/perfect_store/scores/scores.styles';
import { Chip } from '@/ui/components/Chip';
import { useStyles } from '@/ui/theme/useStyles';

interface ScoreChipLabelProps extends Pick<ComponentProps<typeof Chip>, 'style' | 'color'> {
  textStyle?: StyleProp<TextStyle>;
  value: ReactNode;
}

export function ScoreChipLabel({ style, textStyle, color, value }: ScoreChipLabelProps) {
  const styles = useStyles(Styles);
  return (
    <Chip style={style} color={color}>
      <Text style={[styles.chipText, textStyle]}>{value}</Text>
    </Chip>
  );
}
