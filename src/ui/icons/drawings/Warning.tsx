import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '@/ui/icons/IconProps';

const TRIANGLE =
  'M10.62 4.39A1.6 1.6 0 0 1 13.38 4.39L21.61 18.6A1.6 1.6 0 0 1 20.22 21L3.78 21A1.6 1.6 0 0 1 2.39 18.6ZM13 9.5A1 1 0 0 0 11 9.5V13.5A1 1 0 0 0 13 13.5V9.5ZM10.8 17A1.2 1.2 0 1 0 13.2 17A1.2 1.2 0 1 0 10.8 17Z';

export function Warning({
  width = 24,
  height = 24,
  color = '#4693F8',
}: Pick<IconProps, 'width' | 'height' | 'color'>) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
      <Path d={TRIANGLE} fill={color} testID="warning-icon" />
    </Svg>
  );
}
