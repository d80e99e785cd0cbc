import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { styles } from '@/ui/components/Stripe.styles';

interface StripeProps {
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

/** A coloured strip down the edge of a card. */
export function Stripe({ color, style }: StripeProps) {
  return (
    <View
      testID="stripe"
      style={[styles.container, style, color !== undefined && { backgroundColor: color }]}
    />
  );
}
