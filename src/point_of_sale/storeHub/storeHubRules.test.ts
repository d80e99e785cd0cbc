import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import {
  getDetailState,
  getListState,
  joinStates,
  type QueryFlags,
} from '@/point_of_sale/storeHub/api/storeHubStates';
import { getScoreTextColor } from '@/point_of_sale/storeHub/getScoreTextColor';
import { getNearestPage, splitIntoPages } from '@/point_of_sale/storeHub/mainStores/splitIntoPages';
import { Color } from '@/ui/theme/Color';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

const { LOADING, EMPTY, DATA, ERROR } = ScreenStates;

test.each<[QueryFlags<number[]>, list: ScreenStates, detail: ScreenStates]>([
  [{ status: 'pending', fetchStatus: 'idle', data: undefined }, LOADING, EMPTY],
  [{ status: 'pending', fetchStatus: 'paused', data: undefined }, LOADING, LOADING],
  [{ status: 'success', fetchStatus: 'fetching', data: [1] }, LOADING, LOADING],
  [{ status: 'success', fetchStatus: 'paused', data: [1] }, DATA, DATA],
  [{ status: 'success', fetchStatus: 'idle', data: [] }, EMPTY, EMPTY],
  [{ status: 'error', fetchStatus: 'fetching', data: undefined }, ERROR, LOADING],
  [{ status: 'error', fetchStatus: 'idle', data: undefined }, ERROR, ERROR],
  [{ status: 'error', fetchStatus: 'idle', data: [1] }, DATA, DATA],
])('%j is %d for a list and %d for a detail', (query, list, detail) => {
  expect(getListState(query).state).toBe(list);
  expect(getDetailState(query, ({ length }) => length === 0).state).toBe(detail);
});

test.each([
  [[LOADING, DATA], LOADING],
  [[ERROR, DATA], DATA],
  [[EMPTY, ERROR], ERROR],
  [[EMPTY, EMPTY], EMPTY],
])('%j together are %d', (states, joined) => {
  expect(joinStates(...states)).toBe(joined);
});

test.each([
  [ScoreStatusTypes.CRITICAL, Color.RED_600],
  [ScoreStatusTypes.WARNING, Color.YELLOW_600],
  ['Unheard of', Color.GREEN_700],
  [undefined, Color.GREEN_700],
])('a score of standing %s is drawn in %s', (standing, color) => {
  expect(getScoreTextColor(standing)).toBe(color);
});

test('twelve favourites fill three pages, and the dots follow the nearest', () => {
  expect(splitIntoPages(Array(12).fill(0)).map(({ length }) => length)).toEqual([5, 5, 2]);
  expect(splitIntoPages(Array(5).fill(0))).toHaveLength(1);
  // On a phone an offset is seldom a whole multiple of the width.
  expect([0, 149, 299.6, 600].map((offset) => getNearestPage(offset, 300))).toEqual([0, 0, 1, 2]);
  expect(getNearestPage(0, 0)).toBe(0);
});
