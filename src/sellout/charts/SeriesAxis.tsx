import { Fragment } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { formatTickLabel, getTickTopPosition } from '@/sellout/charts/axes';
import {
  NORMALIZED_TICKS,
  SERIES_LABEL_FONT_SIZE,
  SERIES_LABEL_WIDTH,
  Y_AXIS_TICK_HALF_LENGTH,
  Y_AXIS_TICK_LABEL_WIDTH,
  Y_AXIS_WIDTH_TICK_HALF_LENGTH,
} from '@/sellout/charts/chartConstants';
import type { ChartSeries } from '@/sellout/charts/series';

interface SeriesAxisProps {
  series: ChartSeries;
  /** The distance between the axis and the chart's left edge. */
  axisX: number;
  isLeft: boolean;
  isActive: boolean;
  /** Puts the axis' name into a second line, so that it doesn't cover those beside it. */
  isLabelLow: boolean;
  chartHeight: number;
  plotTop: number;
  plotBottom: number;
  paddingTop: number;
  paddingBottom: number;
  onPress: () => void;
}

const LABEL_TOP = 2;
const LABEL_LINE = 15;
/** The gap between a tick and its label. */
const GAP = 2;

/** The axis of one series. A press on its name highlights the series. */
export function SeriesAxis({
  series: { key, color, rawMin, rawMax },
  axisX,
  isLeft,
  isActive,
  isLabelLow,
  chartHeight,
  plotTop,
  plotBottom,
  paddingTop,
  paddingBottom,
  onPress,
}: SeriesAxisProps) {
  const labelLeft = isLeft
    ? axisX - Y_AXIS_TICK_HALF_LENGTH - Y_AXIS_TICK_LABEL_WIDTH - GAP
    : axisX + Y_AXIS_TICK_HALF_LENGTH + GAP;
  return (
    <>
      <View
        pointerEvents="none"
        style={[
          styles.line,
          { left: axisX, top: plotTop, height: plotBottom - plotTop, backgroundColor: color },
        ]}
      />
      {NORMALIZED_TICKS.map((tick) => {
        const top = getTickTopPosition(tick, chartHeight, paddingTop, paddingBottom);
        return (
          <Fragment key={tick}>
            <View
              pointerEvents="none"
              style={[
                styles.mark,
                {
                  left: isLeft ? axisX - Y_AXIS_TICK_HALF_LENGTH : axisX,
                  top,
                  backgroundColor: color,
                },
              ]}
            />
            <Text
              numberOfLines={1}
              pointerEvents="none"
              style={[
                styles.tickLabel,
                { left: labelLeft, top: top - 7, textAlign: isLeft ? 'right' : 'left', color },
              ]}
            >
              {formatTickLabel(tick, rawMin, rawMax)}
            </Text>
          </Fragment>
        );
      })}
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ selected: isActive }}
        hitSlop={{ top: LABEL_LINE, bottom: LABEL_LINE }}
        style={[
          styles.label,
          {
            left: axisX - SERIES_LABEL_WIDTH / 2,
            top: isLabelLow ? LABEL_TOP + LABEL_LINE : LABEL_TOP,
          },
        ]}
        onPress={onPress}
      >
        <Text numberOfLines={1} style={[styles.name, isActive && styles.activeName, { color }]}>
          {key}
        </Text>
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', width: 1 },
  mark: { position: 'absolute', width: Y_AXIS_WIDTH_TICK_HALF_LENGTH, height: 1 },
  tickLabel: {
    position: 'absolute',
    width: Y_AXIS_TICK_LABEL_WIDTH,
    fontSize: 9,
    lineHeight: 14,
  },
  label: { position: 'absolute', alignItems: 'center', width: SERIES_LABEL_WIDTH },
  name: {
    fontSize: SERIES_LABEL_FONT_SIZE,
    lineHeight: LABEL_LINE,
    fontWeight: '600',
    opacity: 0.9,
  },
  activeName: { fontWeight: '700', opacity: 1 },
});
