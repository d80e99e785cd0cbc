import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface ChartModeItemProps {
  option: string;
  isSelected: boolean;
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

const CHANGE_MS = 220;

export function ChartModeItem({
  option,
  isSelected,
  isFirst,
  isLast,
  onPress,
  itemStyle,
  textStyle,
  selectedItemStyle,
  selectedTextStyle,
}: ChartModeItemProps) {
  const selection = useDerivedValue(() => withTiming(isSelected ? 1 : 0, { duration: CHANGE_MS }));
  const itemLook = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(selection.value, [0, 1], [Color.WHITE, Color.BLACK_100]),
    transform: [{ scale: 1 + 0.02 * selection.value }],
  }));
  const textLook = useAnimatedStyle(() => ({
    color: interpolateColor(selection.value, [0, 1], ['#2F3640', '#353535']),
  }));

  return (
    <Pressable
      testID="SelectorItem"
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      hitSlop={{ top: Spacing.MINIMAL, bottom: Spacing.MINIMAL }}
      onPress={onPress}
    >
      <Animated.View
        style={[
          styles.item,
          !isLast && styles.divided,
          isFirst && styles.first,
          isLast && styles.last,
          itemLook,
          itemStyle,
          isSelected && selectedItemStyle,
        ]}
      >
        <Animated.Text
          numberOfLines={1}
          style={[styles.text, textLook, textStyle, isSelected && selectedTextStyle]}
        >
          {option}
        </Animated.Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 92,
    height: 40,
    paddingHorizontal: 20,
  },
  divided: { borderRightWidth: 1, borderColor: Color.BLACK_100 },
  first: { borderTopLeftRadius: 2, borderBottomLeftRadius: 2 },
  last: { borderTopRightRadius: 2, borderBottomRightRadius: 2 },
  text: { fontSize: 16, fontWeight: '600' },
});
