import { Text } from 'react-native';
import type { FittingTextProps } from '@/platform/FittingTextProps';

export const FittingText = (props: FittingTextProps) => (
  <Text {...props} numberOfLines={1} adjustsFontSizeToFit />
);
