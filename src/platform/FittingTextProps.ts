import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface FittingTextProps {
  /** Names the size of the type. */
  style: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}
