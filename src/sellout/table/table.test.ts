import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { Dimensions, type View } from 'react-native';
import { mixProducts } from '@/sellout/api/selloutRecords';
import { sortProductsList } from '@/sellout/productsTable/sortProductsList';
import { getRowWindow } from '@/sellout/table/getRowWindow';
import { PageMoves } from '@/sellout/table/usePagePosition';
import { useRowWindow } from '@/sellout/table/useRowWindow';
import { createSignal } from '@/services/createSignal';

const createProducts = (figures: { infoValue?: string; infoNumber?: number | string }[]) =>
  mixProducts.parse(
    figures.map((figure, position) => ({
      id: position,
      information: [
        // A figure with the same heading that only the detail screens show.
        { infoHeader: 'Stock', infoValue: '0', infoNumber: 0 },
        { infoHeader: 'Stock', showOnOverview: true, ...figure },
      ],
    })),
  );

test.each([
  ['numbers', [{ infoNumber: 100 }, { infoNumber: 9 }, { infoNumber: 10 }], [1, 2, 0], [0, 2, 1]],
  ['texts', [{ infoValue: '9' }, { infoValue: '10' }, { infoValue: '100' }], [1, 2, 0], [0, 2, 1]],
  ['no number', [{ infoValue: 'b', infoNumber: '1' }, { infoValue: 'a' }], [1, 0], [0, 1]],
  ['a missing value', [{ infoValue: 'b' }, {}, { infoValue: 'A' }], [1, 2, 0], [0, 2, 1]],
  ['equal ones', [{ infoNumber: 1 }, { infoNumber: 1 }, { infoNumber: 0 }], [2, 0, 1], [0, 1, 2]],
])('sorts %s', (_, figures, ascending, descending) => {
  const products = createProducts(figures);
  const sort = (direction: 'asc' | 'desc') =>
    sortProductsList({ products, sortKey: 'Stock', direction }).map(({ id }) => id);
  expect(sort('asc')).toEqual(ascending);
  expect(sort('desc')).toEqual(descending);
});

describe('a long table draws the rows in view, in blocks, and keeps the room of the others', () => {
  const rowKeys = Array.from({ length: 100 }, (_, position) => `${position}`);
  const heights = new Map([
    ['0', 50],
    ['1', 150],
  ]);

  test.each([
    ['at the top', -500, 500, { first: 0, end: 8, above: 0, below: 9200 }],
    ['in the middle', 4000, 4900, { first: 40, end: 56, above: 4000, below: 4400 }],
    ['at the end', 9700, 20_000, { first: 96, end: 100, above: 9600, below: 0 }],
    ['far above', -900, -100, { first: 0, end: 0, above: 0, below: 10_000 }],
    ['far below', 11_000, 12_000, { first: 100, end: 100, above: 10_000, below: 0 }],
  ])('%s', (_, from, to, expected) => {
    expect(getRowWindow({ rowKeys, heights, from, to })).toEqual(expected);
  });

  test('and is itself drawn again only while it is in reach', () => {
    const moves = createSignal({});
    const wrapper = ({ children }: { children: ReactNode }) =>
      createElement(PageMoves, { value: moves }, children);
    const draw = jest.fn((rowHeights: typeof heights) => useRowWindow(rowKeys, rowHeights));
    const { result, rerender } = renderHook(draw, { wrapper, initialProps: heights });
    const scrollTo = (place: number) => {
      const measureInWindow: View['measureInWindow'] = (tell) => tell(0, -place, 0, 10_000);
      result.current.rows.current = { measureInWindow } as View;
      act(() => moves.set({}));
    };

    for (const far of [20_000, -20_000]) {
      scrollTo(far);
      // React itself draws once more before it skips equal states.
      scrollTo(1.1 * far);
      const { first, end } = result.current.window;
      expect(end - first).toBe(0);
      draw.mockClear();
      scrollTo(1.5 * far);
      expect(draw).not.toHaveBeenCalled();
    }

    const window = { width: 400, height: 40_000, scale: 1, fontScale: 1 };
    act(() => Dimensions.set({ window, screen: window }));
    expect(result.current.window.end).toBe(100);

    // A hidden page reports rows without a height, and their heights again once it shows.
    rerender(new Map(rowKeys.map((key) => [key, 0])));
    scrollTo(9800);
    rerender(heights);
    expect(result.current.window).toMatchObject({ end: 100, below: 0 });
  });
});
