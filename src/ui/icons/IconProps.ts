import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface IconProps {
  width?: number;
  height?: number;
  color?: ColorValue;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}
