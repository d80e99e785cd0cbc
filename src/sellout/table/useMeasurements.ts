import { useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useMeasuredSizes } from '@/sellout/useMeasuredSizes';

/** Stands for the header among the columns, which count from 0. */
const HEADER = -1;

/** Measures a table: each column becomes as wide as its widest cell so far. */
export function useMeasurements(columnCount: number) {
  const [largest, reportLarge] = useMeasuredSizes<number>({ keepsLargest: true });
  const [rowHeights, reportRow] = useMeasuredSizes<string>();

  return useMemo(() => {
    const colWidths = Array.from({ length: columnCount }, (_, column) => largest.get(column) ?? 0);
    const headerHeight = largest.get(HEADER) ?? 0;
    const handleLayoutWidth =
      (column: number) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        // Rounded up: a cell that fills its column must not widen it by a fraction each time.
        reportLarge(column, Math.ceil(nativeEvent.layout.width));
    return {
      colWidths,
      rowHeights,
      headerHeight,
      isMeasured: headerHeight > 0 && colWidths.every((width) => width > 0),
      handleLayoutWidth,
      handleHeaderLayout: (column: number) => (event: LayoutChangeEvent) => {
        reportLarge(HEADER, event.nativeEvent.layout.height);
        handleLayoutWidth(column)(event);
      },
      handleRowLayout:
        (rowKey: string) =>
        ({ nativeEvent }: LayoutChangeEvent) =>
          reportRow(rowKey, nativeEvent.layout.height),
    };
  }, [columnCount, largest, rowHeights, reportLarge, reportRow]);
}

export type Measurements = ReturnType<typeof useMeasurements>;
