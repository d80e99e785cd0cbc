import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { getRowWindow } from '@/sellout/table/getRowWindow';
import { usePagePosition } from '@/sellout/table/usePagePosition';

/** How many screens are drawn ahead above and below, so that fast scrolling shows no gaps. */
const MARGIN = 1.5;
/** How far the page scrolls, in points, before other rows are drawn. */
const STEP = 200;

/** Stands for each place so far from the screen that no row is drawn there. */
const OUT_OF_REACH = Infinity;

/** Tells which rows of a table to draw; outside a `TablePage`, all of them. */
export function useRowWindow(rowKeys: string[], heights: ReadonlyMap<string, number>) {
  const rows = useRef<View>(null);
  const { height: screen } = useWindowDimensions();
  const [top, setTop] = useState(0);

  const getWindow = (place: number) =>
    getRowWindow({
      rowKeys,
      heights,
      from: -place - MARGIN * screen,
      to: -place + (1 + MARGIN) * screen,
    });
  const { isOnPage } = usePagePosition(rows, (position) => {
    const place = Math.round(position / STEP) * STEP;
    const { first, end } = getWindow(place);
    // Otherwise each scroll would draw every table of the page anew.
    setTop(first === end ? OUT_OF_REACH : place);
  });

  const window = isOnPage ? getWindow(top) : { first: 0, end: rowKeys.length, above: 0, below: 0 };
  return { rows, window };
}
