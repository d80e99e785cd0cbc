import { StyleSheet, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';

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

const styles = StyleSheet.create({
  container: { height: '100%', width: Spacing.EXTRA_SMALL, marginHorizontal: Spacing.SMALL },
});
