import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { getRowWindow, type RowWindow } from '@/sellout/table/getRowWindow';
import { usePagePosition } from '@/sellout/table/usePagePosition';

/** How many screens are drawn ahead above and below, so that fast scrolling shows no gaps. */
const MARGIN = 1.5;
/** How far the page scrolls, in points, before other rows are drawn. */
const STEP = 200;

/** Tells which rows of a table to draw; outside a `TablePage`, all of them. */
export function useRowWindow(rowKeys: string[], heights: ReadonlyMap<string, number>) {
  const rows = useRef<View>(null);
  const { height: screen } = useWindowDimensions();
  const [top, setTop] = useState(0);

  const { isOnPage } = usePagePosition(rows, (position, height) => {
    // A table without a row to draw counts as just out of reach, however far away it is. Otherwise
    // each scroll would draw all tables of the page anew.
    const reach = MARGIN * screen + STEP;
    const near = Math.max(-height - reach, Math.min(position, screen + reach));
    setTop(Math.round(near / STEP) * STEP);
  });

  const all: RowWindow = { first: 0, end: rowKeys.length, above: 0, below: 0 };
  const window = isOnPage
    ? getRowWindow({
        rowKeys,
        heights,
        from: -top - MARGIN * screen,
        to: -top + (1 + MARGIN) * screen,
      })
    : all;
  return { rows, window };
}
