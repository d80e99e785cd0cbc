import Svg, { Line } from 'react-native-svg';
import type { Size } from '@/platform/ImageTransform';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface SideLinesGuideOverlayProps {
  isPortrait: boolean;
  /** The picture's, in points. */
  screen: Size;
}

const MARGIN = Spacing.LARGE;

/** Two lines between which the whole module belongs, to the left and right of who holds the phone. */
export function SideLinesGuideOverlay({ isPortrait, screen }: SideLinesGuideOverlayProps) {
  const { width, height } = screen;
  if (!width || !height) return null;

  const [near, right, bottom] = [MARGIN, width - MARGIN, height - MARGIN];
  const lines = isPortrait
    ? [
        { x1: near, x2: near, y1: near, y2: bottom },
        { x1: right, x2: right, y1: near, y2: bottom },
      ]
    : [
        { x1: near, x2: right, y1: near, y2: near },
        { x1: near, x2: right, y1: bottom, y2: bottom },
      ];
  return (
    <Svg width={width} height={height}>
      {lines.map((line, index) => (
        <Line
          key={index}
          {...line}
          stroke={Color.YELLOW_400}
          strokeWidth={3}
          vectorEffect="non-scaling-stroke"
        />
      ))}
    </Svg>
  );
}
