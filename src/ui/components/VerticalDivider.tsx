import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Styles } from '@/ui/components/VerticalDivider.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface VerticalDividerProps {
  color?: ColorValue;
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  /** The properties above override this style. */
  style?: StyleProp<ViewStyle>;
}

/** A short line between the items of a row. */
export function VerticalDivider({ color, width, height, style }: VerticalDividerProps) {
  const styles = useStyles(Styles);
  return (
    <View
      testID="vertical-divider"
      style={[
        styles.line,
        style,
        width !== undefined && { width },
        height !== undefined && { height },
        color !== undefined && { backgroundColor: color },
      ]}
    />
  );
}
