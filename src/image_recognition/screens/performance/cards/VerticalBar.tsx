import { Rect, Svg } from 'react-native-svg';
import { Spacing } from '@/ui/theme/Spacing';

const HEIGHT = 80;
const BAR_WIDTH = 14;
const bar = { x: (Spacing.LARGE - BAR_WIDTH) / 2, width: BAR_WIDTH, rx: 6 };

export function VerticalBar({ percent }: { percent: number }) {
  const filled = (HEIGHT * percent) / 100;
  return (
    <Svg width={Spacing.LARGE} height={HEIGHT}>
      <Rect {...bar} height={HEIGHT} fill="#e2f0fd" />
      <Rect {...bar} y={HEIGHT - filled} height={filled} fill="#312650" />
    </Svg>
  );
}
