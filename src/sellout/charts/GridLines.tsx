import { Line } from 'react-native-svg';
import { NORMALIZED_TICKS } from '@/sellout/charts/chartConstants';
import { usePlot } from '@/sellout/charts/PlotContext';

interface GridLinesProps {
  color: string;
  strokeWidth?: number;
  dashes?: string;
}

export function GridLines({ color, strokeWidth = 1, dashes }: GridLinesProps) {
  const { toY, left, right } = usePlot();
  return NORMALIZED_TICKS.map((tick) => (
    <Line
      key={tick}
      x1={left}
      x2={right}
      y1={toY(tick)}
      y2={toY(tick)}
      stroke={color}
      strokeWidth={strokeWidth}
      strokeDasharray={dashes}
    />
  ));
}
