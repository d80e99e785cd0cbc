import { Path, Rect, Svg } from 'react-native-svg';
import type { IconProps } from '@/ui/icons/IconProps';

const LETTERS =
  'M5 13V8H6.4A1.4 1.4 0 0 1 6.4 10.8H5 M9 8V13H10A2 2 0 0 0 12 11V10A2 2 0 0 0 10 8Z M14 13V8H16.5 M14 10.5H16';

export function PdfIcon({
  width = 21,
  height = 21,
  color = '#2B3675',
}: Pick<IconProps, 'width' | 'height' | 'color'>) {
  return (
    <Svg width={width} height={height} viewBox="0 0 21 21" fill="none">
      <Rect x={1.5} y={1.5} width={18} height={18} rx={3} stroke="#59577A" strokeWidth={1.5} />
      <Path
        d={LETTERS}
        stroke={color}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
