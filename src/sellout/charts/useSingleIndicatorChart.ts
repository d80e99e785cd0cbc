import { useMemo } from 'react';
import type { HistoryPoint } from '@/sellout/api/selloutRecords';
import { buildXAxisTicks } from '@/sellout/charts/axes';
import { DEFAULT_COLORS } from '@/sellout/charts/chartConstants';
import { buildSeries, getKeys, resolveIndicatorKey } from '@/sellout/charts/series';

/** One figure of the history; its colour follows its position among the first period's figures. */
export function useSingleIndicatorChart(points: HistoryPoint[], selectedIndicator: string) {
  return useMemo(() => {
    const reference = points[0]?.pointValue ?? {};
    const key = resolveIndicatorKey(selectedIndicator, reference);
    const position = Math.max(getKeys(reference).indexOf(key), 0);
    const color = DEFAULT_COLORS[position % DEFAULT_COLORS.length];
    return { series: buildSeries(points, key, color), xAxisTicks: buildXAxisTicks(points) };
  }, [points, selectedIndicator]);
}
