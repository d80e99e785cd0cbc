import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Line } from 'react-native-svg';
import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { buildXAxisTicks, countLeftAxes, getAxisX } from '@/sellout/charts/axes';
import {
  AXIS_COLUMN_WIDTH,
  CHART_PADDING_BOTTOM,
  CHART_PADDING_TOP,
  DEFAULT_CHART_HEIGHT,
  DEFAULT_COLORS,
  HISTORY_CHART_PADDING_LEFT,
  HISTORY_CHART_PADDING_RIGHT,
  HISTORY_CHART_VIEW_HEIGHT,
  HISTORY_X_DOMAIN_PADDING,
  MIN_PLOT_WIDTH,
  MIN_SIDE_PADDING,
  RIGHT_AXIS_EXTRA_OFFSET,
} from '@/sellout/charts/chartConstants';
import { ChartFrame } from '@/sellout/charts/ChartFrame';
import { GridLines } from '@/sellout/charts/GridLines';
import { renderChartDotLayers, renderChartLineLayers } from '@/sellout/charts/layers';
import { buildAllSeries } from '@/sellout/charts/series';
import { SeriesAxis } from '@/sellout/charts/SeriesAxis';
import { useActiveSeries } from '@/sellout/charts/useActiveSeries';
import { useChartLayout } from '@/sellout/charts/useChartLayout';
import { XAxisLabels } from '@/sellout/charts/XAxisLabels';
import { Color } from '@/ui/theme/Color';

interface ProductHistoryChartProps {
  data: HistoryPoint[];
  height?: number;
  colors?: string[];
}

/** All figures of the history in one plot, each with an axis of its own beside it. */
export function ProductHistoryChart({
  data,
  height = DEFAULT_CHART_HEIGHT,
  colors = DEFAULT_COLORS,
}: ProductHistoryChartProps) {
  const allSeries = useMemo(() => buildAllSeries(data, colors), [data, colors]);
  const xTicks = useMemo(() => buildXAxisTicks(data), [data]);
  const { containerWidth, chartWidth, handleLayout } = useChartLayout();
  const { toggleSeries, isSeriesActive } = useActiveSeries();
  if (allSeries.length === 0) return null;

  const leftCount = countLeftAxes(allSeries.length);
  const rightCount = allSeries.length - leftCount;
  const leftRoom = MIN_SIDE_PADDING + leftCount * AXIS_COLUMN_WIDTH;
  const rightRoom =
    MIN_SIDE_PADDING +
    rightCount * AXIS_COLUMN_WIDTH +
    HISTORY_CHART_PADDING_RIGHT +
    RIGHT_AXIS_EXTRA_OFFSET;
  const left = leftRoom + HISTORY_CHART_PADDING_LEFT;
  const width = Math.max(chartWidth, left + MIN_PLOT_WIDTH + rightRoom);
  const plotBottom = height - CHART_PADDING_BOTTOM;

  return (
    <View style={{ height: height + HISTORY_CHART_VIEW_HEIGHT }} onLayout={handleLayout}>
      {containerWidth > 0 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          <View>
            <ChartFrame
              width={width}
              height={height}
              left={left}
              right={rightRoom}
              domainPadding={HISTORY_X_DOMAIN_PADDING}
              periodCount={data.length}
            >
              <Line
                x1={left}
                x2={width - rightRoom}
                y1={plotBottom}
                y2={plotBottom}
                stroke={Color.GRAY_SOFT}
              />
              <XAxisLabels
                ticks={xTicks}
                getLines={({ pointName }) => [pointName]}
                fontSize={10}
                color={Color.GRAY}
                gap={8}
              />
              <GridLines color={Color.GRAY_SOFT} dashes="3,3" />
              {renderChartLineLayers(allSeries, isSeriesActive)}
              {renderChartDotLayers(allSeries)}
            </ChartFrame>
            {allSeries.map((series, index) => (
              <SeriesAxis
                key={series.key}
                series={series}
                axisX={getAxisX(
                  index,
                  allSeries.length,
                  leftRoom,
                  rightRoom,
                  width,
                  AXIS_COLUMN_WIDTH,
                  RIGHT_AXIS_EXTRA_OFFSET,
                )}
                isLeft={index < leftCount}
                isActive={isSeriesActive(series.key)}
                isLabelLow={(index < leftCount ? index : index - leftCount) % 2 === 1}
                chartHeight={height}
                plotTop={CHART_PADDING_TOP}
                plotBottom={plotBottom}
                paddingTop={CHART_PADDING_TOP}
                paddingBottom={CHART_PADDING_BOTTOM}
                onPress={() => toggleSeries(series.key)}
              />
            ))}
          </View>
        </ScrollView>
      )}
    </View>
  );
}

// Space for the names of the outermost axes, which are wider than their columns.
const OVERHANG = 12;
const styles = StyleSheet.create({
  scroll: { marginHorizontal: -OVERHANG },
  content: { paddingHorizontal: OVERHANG },
});
