import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Styles } from '@/ui/components/ProgressBar.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface ProgressBarProps {
  /** The filled share in percent. */
  value: number;
  /** The colour of the filled part, also if the `fill` style has another. */
  color?: ColorValue;
  style?: { background?: StyleProp<ViewStyle>; fill?: StyleProp<ViewStyle> };
}

export function ProgressBar({ value, color, style }: ProgressBarProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="progress-bar" style={[styles.container, style?.background]}>
      <View
        style={[
          styles.filledArea,
          style?.fill,
          { width: `${value}%` },
          color !== undefined && { backgroundColor: color },
        ]}
      />
    </View>
  );
}
