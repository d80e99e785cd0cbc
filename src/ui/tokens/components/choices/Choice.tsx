import type { ReactNode } from 'react';
import { Text, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import type { createChoiceStyles } from '@/ui/tokens/components/choices/createChoiceStyles';

export interface ChoiceProps {
  checked?: boolean;
  disabled?: boolean;
  /** Draws the focus ring. */
  focused?: boolean;
  label?: string;
  supportingText?: string;
  /** A press changes nothing by itself: the caller decides what is checked next. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface ChoiceFrameProps extends ChoiceProps {
  role: 'checkbox' | 'radio';
  /** Screen readers read this for a choice without a label. */
  ownName: string;
  ariaChecked?: boolean | 'mixed';
  mark: ReactNode;
  styles: ReturnType<typeof createChoiceStyles>;
}

/** How far the touch area reaches beyond the box. In a list, neighbouring areas just meet. */
const BESIDE_LABEL = 4;
const ALONE = 12;

export function Choice({
  role,
  ownName,
  checked = false,
  ariaChecked = checked,
  mark,
  disabled = false,
  focused = false,
  label,
  supportingText,
  onPress,
  style,
  styles,
}: ChoiceFrameProps) {
  const box = (
    <View style={[styles.box, disabled ? styles.disabled : checked && styles.checked]}>{mark}</View>
  );
  const control = focused ? (
    <View style={styles.outerRing}>
      <View style={styles.innerRing}>{box}</View>
    </View>
  ) : (
    box
  );

  return (
    <TouchableOpacity
      accessibilityRole={role}
      accessibilityLabel={label || ownName}
      aria-checked={ariaChecked}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={label ? BESIDE_LABEL : ALONE}
      style={[!!label && styles.row, style]}
      onPress={onPress}
    >
      {label ? (
        <>
          <View style={styles.besideLabel}>{control}</View>
          <View style={styles.texts}>
            <Text style={styles.label}>{label}</Text>
            {!!supportingText && <Text style={styles.supportingText}>{supportingText}</Text>}
          </View>
        </>
      ) : (
        control
      )}
    </TouchableOpacity>
  );
}
