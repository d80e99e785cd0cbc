import { area, curveMonotoneX, line } from 'd3-shape';
import { Circle, Path } from 'react-native-svg';
import {
  AREA_FILL_OPACITY,
  DOT_RADIUS,
  DOT_STROKE_WIDTH,
  LINE_STROKE_WIDTH,
} from '@/sellout/charts/chartConstants';
import { usePlot } from '@/sellout/charts/PlotContext';
import type { ChartPoint, ChartSeries } from '@/sellout/charts/series';

interface SegmentProps {
  points: ChartPoint[];
  color: string;
}

function SegmentLine({ points, color, isFilled }: SegmentProps & { isFilled: boolean }) {
  const { toX, toY } = usePlot();
  const outline = line<ChartPoint>(
    ({ x }) => toX(x),
    ({ y }) => toY(y),
  ).curve(curveMonotoneX);
  const surface = area<ChartPoint>(
    ({ x }) => toX(x),
    toY(0),
    ({ y }) => toY(y),
  ).curve(curveMonotoneX);
  return (
    <>
      {isFilled && <Path d={surface(points) ?? ''} fill={color} fillOpacity={AREA_FILL_OPACITY} />}
      <Path d={outline(points) ?? ''} fill="none" stroke={color} strokeWidth={LINE_STROKE_WIDTH} />
    </>
  );
}

function SegmentDots({ points, color }: SegmentProps) {
  const { toX, toY } = usePlot();
  return points.map(({ x, y }) => (
    <Circle
      key={x}
      cx={toX(x)}
      cy={toY(y)}
      r={DOT_RADIUS}
      fill="white"
      stroke={color}
      strokeWidth={DOT_STROKE_WIDTH}
    />
  ));
}

/** A line for each series, an area for the active one. */
export const renderChartLineLayers = (
  allSeries: ChartSeries[],
  isSeriesActive: (key: string) => boolean,
) =>
  allSeries.flatMap(({ key, color, normalizedSegments }) =>
    normalizedSegments.map((points, segment) => (
      <SegmentLine
        key={`${key}-${segment}`}
        points={points}
        color={color}
        isFilled={isSeriesActive(key)}
      />
    )),
  );

export const renderChartDotLayers = (allSeries: ChartSeries[]) =>
  allSeries.flatMap(({ key, color, normalizedSegments }) =>
    normalizedSegments.map((points, segment) => (
      <SegmentDots key={`${key}-${segment}`} points={points} color={color} />
    )),
  );
