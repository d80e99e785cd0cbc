import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CardPartProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}
