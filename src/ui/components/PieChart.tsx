import { arc, pie } from 'd3-shape';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { G, Path, Svg } from 'react-native-svg';
import { useTheme } from '@/ui/theme/useTheme';

interface PieChartProps {
  data: { x: string | number; y: number }[];
  /** One colour for each point. */
  colorScale: readonly string[];
  /** Without a width, the chart is as wide as the window. */
  width?: number;
  height?: number;
  /** The thickness of the ring. */
  donutSize?: number;
  /** Where the first slice starts, in degrees clockwise from the top. */
  startAngle?: number;
  /** The gap between two slices, in degrees. */
  padAngle?: number;
  /** The corner radius of each slice, at most half of the ring's thickness. */
  cornerRadius?: number;
  /** Drawn in the middle of the ring. */
  centerLabelComponent?: ReactNode;
}

const toRadians = (degrees: number): number => (degrees * Math.PI) / 180;

/** A ring with a slice for each point, sized by its value. Grey when there are no values. */
export function PieChart({
  data,
  colorScale,
  width,
  height,
  donutSize = 8,
  startAngle = 150,
  padAngle = 4,
  cornerRadius = 8,
  centerLabelComponent,
}: PieChartProps) {
  const window = useWindowDimensions();
  const { theme } = useTheme();
  const chartWidth = width ?? window.width;
  const chartHeight = height ?? chartWidth;
  const from = toRadians(startAngle);

  // A point without a value would still take up a gap.
  const points = data.map(({ y }, position) => ({ y, fill: colorScale[position] }));
  const filled = points.filter(({ y }) => y > 0);
  const slices = pie<(typeof points)[number]>()
    .value(({ y }) => y)
    .sort(null)
    .padAngle(toRadians(padAngle))
    .startAngle(from)
    .endAngle(from + 2 * Math.PI)(
    filled.length > 0 ? filled : [{ y: 1, fill: theme.colors.progressBarBackground }],
  );
  const radius = Math.min(chartWidth, chartHeight) / 2;
  const draw = arc<(typeof slices)[number]>()
    .innerRadius(Math.max(radius - donutSize, 0))
    .outerRadius(radius)
    .cornerRadius(cornerRadius);

  return (
    <View pointerEvents="none" style={{ width: chartWidth, height: chartHeight }}>
      <Svg width={chartWidth} height={chartHeight}>
        <G x={chartWidth / 2} y={chartHeight / 2}>
          {slices.map((slice) => (
            <Path key={slice.index} d={draw(slice) ?? ''} fill={slice.data.fill} />
          ))}
        </G>
      </Svg>
      <View style={styles.center}>{centerLabelComponent}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
