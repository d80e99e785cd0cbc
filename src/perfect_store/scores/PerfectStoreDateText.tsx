import type { ReactNode } from 'react';
import { Text, type StyleProp, type TextStyle } from 'react-native';
import { Styles } from '@/perfect_store/scores/scores.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface PerfectStoreDateTextProps {
  children?: ReactNode;
  testID?: string;
  style?: StyleProp<TextStyle>;
}

export function PerfectStoreDateText({ children, testID, style }: PerfectStoreDateTextProps) {
  const styles = useStyles(Styles);
  return (
    <Text testID={testID} numberOfLines={3} style={[styles.dateText, style]}>
      {children}
    </Text>
  );
}
