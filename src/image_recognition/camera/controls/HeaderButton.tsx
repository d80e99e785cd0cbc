import type { ReactElement } from 'react';
import { StyleSheet, type GestureResponderEvent } from 'react-native';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse } from '@/ui/theme/StylesFactory';

interface HeaderButtonProps {
  onPress: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** The text for screen readers. */
  label?: string;
  /** Makes the button a switch that is on or off. */
  isOn?: boolean;
  testID?: string;
  /** The button's icon. */
  children: ReactElement;
}

/** A round black button over the camera's picture. */
export function HeaderButton({
  onPress,
  disabled = false,
  label,
  isOn,
  testID,
  children,
}: HeaderButtonProps) {
  return (
    <Touchable
      testID={testID}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      accessibilityLabel={label}
      accessibilityState={{ disabled, checked: isOn }}
      disabled={disabled}
      hitSlop={Spacing.EXTRA_SMALL}
      style={styles.button}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...ellipse(Spacing.MASSIVE),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLACK,
  },
});
