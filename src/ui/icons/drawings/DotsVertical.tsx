import { Path, Rect, Svg } from 'react-native-svg';
import type { IconProps } from '@/ui/icons/IconProps';

const DOTS =
  'M18 13A2 2 0 1 1 22 13A2 2 0 1 1 18 13ZM18 20A2 2 0 1 1 22 20A2 2 0 1 1 18 20ZM18 27A2 2 0 1 1 22 27A2 2 0 1 1 18 27Z';

export function DotsVertical({
  width,
  height,
  color,
}: Required<Pick<IconProps, 'width' | 'height' | 'color'>>) {
  return (
    <Svg width={width} height={height} viewBox="0 0 40 40" fill="none" testID="dots-vertical-icon">
      <Rect width={width} height={height} rx={2} fill="#F6FAFF" />
      <Path d={DOTS} fill={color} testID="dots-vertical-path" />
    </Svg>
  );
}
