import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, TOUCHABLE_ACTIVE_OPACITY } from '@/ui/theme/StylesFactory';
import { styles as typography } from '@/ui/typography/styles';

export interface BaseButtonProps {
  testID: { touchable: string; text: string };
  children?: ReactNode;
  disabled?: boolean;
  style: {
    container?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
    /** Added to the container's style while disabled; `color` goes to the label instead. */
    disabled?: ViewStyle & Pick<TextStyle, 'color'>;
  };
  onPress?: () => void;
}

/**
 * The flat button of image recognition. Unlike others, it dims under a finger even when disabled.
 */
export function BaseButton({
  testID,
  children,
  disabled = false,
  style,
  onPress,
}: BaseButtonProps) {
  const { color, ...label } = StyleSheet.flatten(style.text) ?? {};
  const { color: disabledColor, ...disabledContainer } = style.disabled ?? {};
  return (
    <TouchableOpacity
      testID={testID.touchable}
      accessibilityRole="button"
      aria-disabled={disabled}
      activeOpacity={disabled ? 0.5 : TOUCHABLE_ACTIVE_OPACITY}
      onPress={() => !disabled && onPress?.()}
      style={[styles.container, style.container, disabled && disabledContainer]}
    >
      <Text
        testID={testID.text}
        style={[styles.label, label, { color: disabled ? disabledColor : color }]}
      >
        {children}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    borderWidth: 1.5,
    ...padding(Spacing.SMALL + Spacing.MINIMAL, Spacing.MEDIUM),
  },
  label: { ...typography.subtitleSmallText, fontSize: 14, textAlign: 'center' },
});
