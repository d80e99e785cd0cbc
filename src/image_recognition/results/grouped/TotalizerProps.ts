import type { StyleProp, ViewStyle } from 'react-native';

export interface TotalizerProps {
  title: string;
  value?: string;
  subtitle: string;
  /** A text below the value. */
  description?: string;
  tooltipMessage?: string;
  /** The colours of border and background. */
  style?: StyleProp<ViewStyle>;
}
