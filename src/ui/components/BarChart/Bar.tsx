import { Pressable } from 'react-native';
import { Rect, Svg } from 'react-native-svg';

interface BarProps {
  /** What it stands for, for screen readers. */
  name: string;
  isSelected: boolean;
  /** The middle of the bar. */
  x: number;
  /** Where the plot begins, where the bar begins and where both end. */
  top: number;
  barTop: number;
  bottom: number;
  width: number;
  fill: string;
  onPress: () => void;
}

/** Takes presses over the whole height of the plot: a low value leaves little to hit. */
export function Bar({ name, isSelected, x, top, barTop, bottom, width, fill, onPress }: BarProps) {
  const height = bottom - top;
  return (
    <Pressable
      accessibilityRole="button"
      aria-label={name}
      aria-selected={isSelected}
      style={{ position: 'absolute', left: x - width / 2, top, width, height }}
      onPressIn={onPress}
      onPress={onPress}
    >
      <Svg width={width} height={height}>
        <Rect y={barTop - top} width={width} height={bottom - barTop} fill={fill} />
      </Svg>
    </Pressable>
  );
}
