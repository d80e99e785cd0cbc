import type { ScaleLinear } from 'd3-scale';
import { G, Line, Svg, Text } from 'react-native-svg';
import type { ChartAxisTheme } from '@/ui/components/BarChart/ChartTheme';
import { Spacing } from '@/ui/theme/Spacing';

interface ValueAxisProps {
  width: number;
  height: number;
  ticks: number[];
  scale: ScaleLinear<number, number>;
  theme: ChartAxisTheme;
}

/** The axis at the left, which stays in place while the bars scroll. */
export function ValueAxis({ width, height, ticks, scale, theme }: ValueAxisProps) {
  const { lineHeight, ...label } = theme.tickLabels;
  const [bottom, top] = scale.range();
  return (
    <Svg width={width} height={height}>
      <Line x1={width} x2={width} y1={bottom} y2={top} stroke={theme.axis.stroke} />
      {ticks.map((tick) => (
        <G key={tick} y={scale(tick)}>
          <Line x1={width - theme.ticks.size} x2={width} stroke={theme.ticks.stroke} />
          <Text
            {...label}
            x={width - theme.ticks.size - Spacing.EXTRA_SMALL}
            y={lineHeight / 4}
            textAnchor="end"
          >
            {tick}
          </Text>
        </G>
      ))}
    </Svg>
  );
}
