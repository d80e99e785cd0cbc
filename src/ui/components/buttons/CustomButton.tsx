import type { ReactNode } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/ui/components/Touchable';
import { Spacing } from '@/ui/theme/Spacing';

interface CustomButtonProps {
  children?: ReactNode;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/** A pressable area without a look of its own. */
export function CustomButton({ children, disabled, onPress, style }: CustomButtonProps) {
  return (
    <Touchable
      testID="custom-button"
      disabled={disabled}
      onPress={onPress}
      style={[{ padding: Spacing.MEDIUM, borderRadius: 4 }, style]}
    >
      {children}
    </Touchable>
  );
}
