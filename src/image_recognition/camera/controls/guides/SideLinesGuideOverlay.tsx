import Svg, { Line } from 'react-native-svg';
import type { Size } from '@/platform/pictures/ImageTransform';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface SideLinesGuideOverlayProps {
  isPortrait: boolean;
  /** The size of the camera's picture in points. */
  screen: Size;
  /** The lines' distance from the picture's edges. */
  margin?: number;
  strokeWidth?: number;
  color?: string;
}

/** Two lines at the promoter's left and right, between which the whole module must fit. */
export function SideLinesGuideOverlay({
  isPortrait,
  screen,
  margin = Spacing.LARGE,
  strokeWidth = 3,
  color = Color.YELLOW_400,
}: SideLinesGuideOverlayProps) {
  const { width, height } = screen;
  if (!width || !height) return null;

  const [near, right, bottom] = [margin, width - margin, height - margin];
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
          stroke={color}
          strokeWidth={strokeWidth}
          vectorEffect="non-scaling-stroke"
        />
      ))}
    </Svg>
  );
}
