import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { MIN_CHART_WIDTH } from '@/sellout/charts/chartConstants';

/** The widths of a chart and of its container, which is 0 until it is measured. */
export function useChartLayout() {
  const [containerWidth, setContainerWidth] = useState(0);
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    if (width > 0) setContainerWidth(width);
  };
  return { containerWidth, chartWidth: Math.max(containerWidth, MIN_CHART_WIDTH), handleLayout };
}
