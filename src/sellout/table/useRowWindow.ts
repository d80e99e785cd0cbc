import { useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { getRowWindow, type RowWindow } from '@/sellout/table/getRowWindow';
import { usePagePosition } from '@/sellout/table/usePagePosition';

/** So much is drawn beyond the screen's edges, in screens: a flung page must not run out of rows. */
const MARGIN = 1.5;
/** In points: the rows follow the page in such steps. */
const STEP = 200;

/** Which rows of a table to draw; all of them outside a page of tables. */
export function useRowWindow(rowKeys: string[], heights: ReadonlyMap<string, number>) {
  const rows = useRef<View>(null);
  const { height: screen } = useWindowDimensions();
  const [top, setTop] = useState(0);
  const { isOnPage } = usePagePosition(rows, (position) =>
    setTop(Math.round(position / STEP) * STEP),
  );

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
