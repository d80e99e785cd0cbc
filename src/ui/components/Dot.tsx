import { View, type StyleProp, type ViewStyle } from 'react-native';
import { DEFAULT_DOT_SIZE, size as sizeStyle } from '@/ui/theme/StylesFactory';
import { useTheme } from '@/ui/theme/useTheme';

interface DotProps {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function Dot({ size = DEFAULT_DOT_SIZE, color, style }: DotProps) {
  const { theme } = useTheme();
  return (
    <View
      testID="dot"
      style={[
        { borderRadius: 2 * DEFAULT_DOT_SIZE },
        style,
        sizeStyle(size, size),
        { backgroundColor: color ?? theme.colors.tabActiveTextColor },
      ]}
    />
  );
}
