import { scaleLinear } from 'd3-scale';
import { useMemo, type ReactNode } from 'react';
import { Svg } from 'react-native-svg';
import { CHART_PADDING_BOTTOM, CHART_PADDING_TOP } from '@/sellout/charts/chartConstants';
import { PlotContext } from '@/sellout/charts/PlotContext';

interface ChartFrameProps {
  width: number;
  height: number;
  /** The space left and right of the plot. */
  left: number;
  right: number;
  /** The distance between the plot's sides and the first and last period. */
  domainPadding: number;
  periodCount: number;
  children: ReactNode;
}

export function ChartFrame({
  width,
  height,
  left,
  right,
  domainPadding,
  periodCount,
  children,
}: ChartFrameProps) {
  const plot = useMemo(() => {
    const end = width - right;
    const range = [left + domainPadding, end - domainPadding];
    return {
      toX: scaleLinear([0, periodCount - 1], range),
      toY: scaleLinear([0, 1], [height - CHART_PADDING_BOTTOM, CHART_PADDING_TOP]),
      left,
      right: end,
    };
  }, [width, height, left, right, domainPadding, periodCount]);
  return (
    <Svg width={width} height={height}>
      <PlotContext value={plot}>{children}</PlotContext>
    </Svg>
  );
}
