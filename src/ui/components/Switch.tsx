import { useEffect, useState } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { styles, THUMB_TRAVEL } from '@/ui/components/Switch.styles';
import { Color } from '@/ui/theme/Color';

interface SwitchProps {
  value: boolean;
  /** Gets the opposite of `value`. The switch moves only when the caller changes `value`. */
  onValueChange?: (value: boolean) => void;
  /** How long the thumb slides, in milliseconds. */
  duration?: number;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function Switch({
  value,
  onValueChange,
  duration = 300,
  accessibilityLabel,
  style,
}: SwitchProps) {
  // The thumb is laid out at its first position and moves from there, so the first drawing is right
  // without an animation.
  const [startsOn] = useState(value);
  const onness = useSharedValue(value ? 1 : 0);

  useEffect(() => {
    onness.set(withTiming(value ? 1 : 0, { duration }));
  }, [duration, onness, value]);

  const thumbStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(onness.get(), [0, 1], [Color.BLACK_300, Color.BLUE_500]),
    transform: [{ translateX: (onness.get() - (startsOn ? 1 : 0)) * THUMB_TRAVEL }],
  }));

  return (
    <Pressable
      testID="switch-pressable"
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={value}
      style={[styles.touchArea, style]}
      onPress={() => onValueChange?.(!value)}
    >
      <View style={styles.frame}>
        <View style={styles.track} />
        <Animated.View
          style={[styles.thumb, startsOn ? styles.atEnd : styles.atStart, thumbStyle]}
        />
      </View>
    </Pressable>
  );
}
