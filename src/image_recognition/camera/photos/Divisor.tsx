import { memo, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import type { Size } from '@/platform/pictures/ImageTransform';
import { Color } from '@/ui/theme/Color';

interface DivisorProps {
  orientation?: 'horizontal' | 'vertical';
  /** Places the line within its parent. */
  customStyle?: StyleProp<ViewStyle>;
}

const THICKNESS = 3;

/** The dashed line along which two photos of a module meet. */
export const Divisor = memo(function Divisor({
  orientation = 'horizontal',
  customStyle,
}: DivisorProps) {
  const [{ width, height }, setSize] = useState<Size>({ width: 0, height: 0 });
  const isHorizontal = orientation === 'horizontal';
  return (
    <View
      pointerEvents="none"
      style={[styles[orientation], customStyle]}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <Svg width={width} height={height}>
        <Line
          x2={isHorizontal ? width : 0}
          y2={isHorizontal ? 0 : height}
          stroke={Color.YELLOW_400}
          // The outer half of the stroke lies outside the drawing and isn't seen.
          strokeWidth={2 * THICKNESS}
          strokeDasharray={[10, 3]}
        />
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({
  horizontal: { position: 'absolute', left: 0, right: 0, bottom: 0, height: THICKNESS },
  vertical: { position: 'absolute', top: 0, bottom: 0, width: THICKNESS },
});
