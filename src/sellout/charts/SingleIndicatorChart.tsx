import { View } from 'react-native';
import { Text } from 'react-native-svg';
import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { formatTickLabel, removeYear } from '@/sellout/charts/axes';
import {
  NORMALIZED_TICKS,
  SINGLE_CHART_PADDING_LEFT,
  SINGLE_CHART_PADDING_RIGHT,
  SINGLE_INDICATOR_CHART_DEFAULT_HEIGHT,
  SINGLE_X_DOMAIN_PADDING,
  SINGLE_X_TICK_LABEL_FONT_SIZE,
  SINGLE_X_TICK_LABEL_PADDING,
  SINGLE_Y_AXIS_GRID_STROKE_WIDTH,
  SINGLE_Y_TICK_LABEL_FONT_SIZE,
  SINGLE_Y_TICK_LABEL_PADDING,
} from '@/sellout/charts/chartConstants';
import { ChartFrame } from '@/sellout/charts/ChartFrame';
import { GridLines } from '@/sellout/charts/GridLines';
import { renderChartDotLayers, renderChartLineLayers } from '@/sellout/charts/layers';
import { usePlot } from '@/sellout/charts/PlotContext';
import { useChartLayout } from '@/sellout/charts/useChartLayout';
import { useSingleIndicatorChart } from '@/sellout/charts/useSingleIndicatorChart';
import { XAxisLabels } from '@/sellout/charts/XAxisLabels';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface SingleIndicatorChartProps {
  data: HistoryPoint[];
  selectedIndicator: string;
  height?: number;
}

/** A digit's width, as a share of the font size. */
const DIGIT_WIDTH = 0.6;

const isActive = () => true;

/** One figure over the periods, with its values at the left. */
export function SingleIndicatorChart({
  data,
  selectedIndicator,
  height = SINGLE_INDICATOR_CHART_DEFAULT_HEIGHT,
}: SingleIndicatorChartProps) {
  const { series, xAxisTicks } = useSingleIndicatorChart(data, selectedIndicator);
  const { containerWidth, handleLayout } = useChartLayout();
  const box = { height, marginBottom: Spacing.SMALL, backgroundColor: Color.WHITE };
  if (data.length === 0) return <View style={box} />;

  const { rawMin, rawMax } = series;
  const labels = NORMALIZED_TICKS.map((tick) => formatTickLabel(tick, rawMin, rawMax));
  const longest = Math.max(...labels.map(({ length }) => length));
  const labelWidth = longest * SINGLE_Y_TICK_LABEL_FONT_SIZE * DIGIT_WIDTH;
  return (
    <View testID="SingleIndicatorChart" style={box} onLayout={handleLayout}>
      {containerWidth > 0 && (
        <ChartFrame
          width={containerWidth}
          height={height}
          left={Math.max(SINGLE_CHART_PADDING_LEFT, labelWidth + SINGLE_Y_TICK_LABEL_PADDING)}
          right={SINGLE_CHART_PADDING_RIGHT}
          domainPadding={SINGLE_X_DOMAIN_PADDING}
          periodCount={data.length}
        >
          <XAxisLabels
            ticks={xAxisTicks}
            getLines={({ pointName, pointDetail }) => [pointName, removeYear(pointDetail)]}
            fontSize={SINGLE_X_TICK_LABEL_FONT_SIZE}
            color={Color.BLACK_500}
            gap={SINGLE_X_TICK_LABEL_PADDING}
          />
          <GridLines color={Color.BLACK_100} strokeWidth={SINGLE_Y_AXIS_GRID_STROKE_WIDTH} />
          <YAxisLabels labels={labels} />
          {renderChartLineLayers([series], isActive)}
          {renderChartDotLayers([series])}
        </ChartFrame>
      )}
    </View>
  );
}

function YAxisLabels({ labels }: { labels: string[] }) {
  const { left, toY } = usePlot();
  return labels.map((label, position) => (
    <Text
      key={position}
      x={left - SINGLE_Y_TICK_LABEL_PADDING}
      y={toY(NORMALIZED_TICKS[position]) + SINGLE_Y_TICK_LABEL_FONT_SIZE / 3}
      fontSize={SINGLE_Y_TICK_LABEL_FONT_SIZE}
      fill={Color.BLACK_500}
      textAnchor="end"
    >
      {label}
    </Text>
  ));
}
