import { Path, Svg } from 'react-native-svg';
import type { IconProps } from '@/ui/icons/IconProps';
import { WarningBadge } from '@/ui/icons/drawings/WarningBadge';

const SIGNAL =
  'M74 133.75L16 133.75A5.75 5.75 0 0 1 11.9 123.97L121.9 11.97A5.75 5.75 0 0 1 131.75 16L131.75 72A5.75 5.75 0 0 1 120.25 72L120.25 30.06L29.71 122.25L74 122.25A5.75 5.75 0 0 1 74 133.75Z';

export function CellularWarning({
  width = 139,
  height = 140,
  color = '#4B4B4B',
}: Pick<IconProps, 'width' | 'height' | 'color'>) {
  return (
    <Svg width={width} height={height} viewBox="0 0 139 140" fill="none">
      <Path d={SIGNAL} fill={color} />
      <WarningBadge x={110} y={112} />
    </Svg>
  );
}
