import { StyleSheet, Text, TouchableOpacity, type LayoutChangeEvent } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { FontSize } from '@/ui/theme/FontSize';
import { Spacing } from '@/ui/theme/Spacing';
import { TOUCHABLE_ACTIVE_OPACITY } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

interface CameraProtocolButtonProps {
  testID: string;
  /** The protocol's name. */
  text: string;
  isCurrent: boolean;
  disabled: boolean;
  /** The button's opacity while it is pressed. */
  activeOpacity?: number;
  onPress: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
}

export function CameraProtocolButton({
  testID,
  text,
  isCurrent,
  disabled,
  activeOpacity = TOUCHABLE_ACTIVE_OPACITY,
  onPress,
  onLayout,
}: CameraProtocolButtonProps) {
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="radio"
      accessibilityState={{ checked: isCurrent, disabled }}
      activeOpacity={activeOpacity}
      hitSlop={15}
      disabled={disabled}
      style={styles.button}
      onPress={onPress}
      onLayout={onLayout}
    >
      <Text style={[styles.text, isCurrent && styles.current, disabled && styles.disabled]}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: Spacing.REGULAR },
  text: {
    color: Color.WHITE,
    fontSize: FontSize.MEDIUM,
    fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
    textTransform: 'uppercase',
  },
  current: { color: Color.YELLOW_300, fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD },
  disabled: { color: Color.GRAY_600 },
});
