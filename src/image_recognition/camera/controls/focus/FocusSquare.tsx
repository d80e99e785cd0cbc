import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import { FocusIndicator } from '@/ui/icons/IconsIndex';
import { size as sizeStyle } from '@/ui/theme/StylesFactory';
import { ZIndex } from '@/ui/theme/ZIndex';

interface FocusSquareProps {
  /** The length of the square's sides in points. */
  size: number;
  /** Moves, turns and fades the square. */
  animatedStyle?: AnimatedStyle<ViewStyle>;
}

/** Marks the point on which the camera focuses. */
export function FocusSquare({ size, animatedStyle }: FocusSquareProps) {
  return (
    <Animated.View
      testID="camera-focus-square"
      // A tap on the square reaches the camera below.
      pointerEvents="none"
      style={[styles.square, sizeStyle(size, size), animatedStyle]}
    >
      <FocusIndicator width={size} height={size} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ square: { position: 'absolute', zIndex: ZIndex.OVERLAY } });
