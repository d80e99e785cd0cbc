import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { App } from '@/app/App';
import { getRealm } from '@/database/getRealm';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { delay } from '@/platform/delay';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { queryClient } from '@/services/queryClient';

const MANAGER = '/projects/12/employees/34';
const strategies = [1, 2, 3, 4, 5].map((id) => ({
  id,
  name: `Strategy ${id}`,
  periods: ['May', 'April', 'March'].map((period, month) => ({ period, baseDate: `day-${month}` })),
}));
const shop = { id: 15, description: 'Mercado Azul', score: 80, standingKey: 'Perfect' };
const ranges = { totalPos: 12 };
const ranking = { best: [shop], worst: [{ ...shop, id: 16, description: 'Empório' }] };
const nothing = { totalPos: 0, best: [], worst: [] };

const wait = (milliseconds = 500) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** Waits for the chain of requests: the user's data, the list of strategies, then the scores. */
const settle = async () => {
  for (let step = 0; step < 4; step += 1) await wait();
};
const press = async (element: ReactTestInstance) => {
  fireEvent.press(element);
  await settle();
};
const pressText = (text: string) => press(screen.getByText(text));
const answer = (path: string, reply: Parameters<typeof testNetwork.answer>[2]) =>
  testNetwork.answer('GET', MANAGER + path, reply);
const findRequests = (path: string) =>
  testNetwork.requests.filter(({ url }) => url.includes(MANAGER + path)).map(({ url }) => url);
const getEvents = () =>
  testHost.calls
    .filter(({ operation }) => operation === 'track')
    .map(({ args }) => String(args[0]).replace('StoreHub.Mobile.LP.', ''));
const countEvents = (name: string) => getEvents().filter((event) => event === name).length;
const getSelected = () =>
  screen
    .getAllByTestId('strategy-selection-row-button')
    .findIndex((row) => row.props['aria-checked'] ?? row.props.accessibilityState?.checked);

async function openStoreHub() {
  render(<App initialRoute={NavigationRoutes.STORE_HUB_NAVIGATOR} />);
  await settle();
}

beforeEach(async () => {
  const realm = await getRealm();
  realm.write(() => {
    realm.deleteAll();
    realm.create('FavoritePos', { id: '15' });
  });
  jest.useFakeTimers();
  changeBrowserPhone({ os: 'ios', network: { connected: true, internetReachable: true } });
  answer('/strategies', { body: strategies });
  answer('/strategies/', { body: { id: 1 } });
  for (const { id } of strategies) {
    answer(`/strategies/${id}/score-ranges`, { body: ranges });
    answer(`/strategies/${id}/pos-ranking`, { body: ranking });
    answer(`/strategies/${id}/pos-score`, { body: [{ id: 15, name: 'Mercado Azul' }] });
  }
  answer('/regions', {
    body: [
      { id: 3, name: 'South' },
      { id: 9, name: 'North' },
    ],
  });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('a shorter list shows its first strategy; no scores are only told once nothing is left to come', async () => {
  await openStoreHub();
  await pressText('Strategy 5');
  await pressText('May');
  await pressText('March');
  expect(screen.getByText('Historical')).toBeTruthy();
  expect(findRequests('/strategies/5/pos-ranking').at(-1)).toContain('baseDate=day-2');

  const arrive: (() => void)[] = [];
  for (const path of ['score-ranges', 'pos-ranking']) {
    testNetwork.answer(
      'GET',
      `/strategies/1/${path}`,
      () => new Promise((resolve) => arrive.push(() => resolve({ body: nothing }))),
    );
  }
  answer('/strategies?', { body: strategies.slice(0, 2) });
  await press(screen.getByTestId('filter-button'));
  await pressText('North');
  await pressText('See results');
  expect([getSelected(), screen.queryByText('Strategy 3')]).toEqual([0, null]);
  expect(screen.getByText('Current')).toBeTruthy();
  expect(findRequests('/strategies/1/pos-ranking').at(-1)).toMatch(/regionId=9&baseDate=day-0$/);

  arrive[0]();
  await wait();
  expect(screen.getByTestId('loading-state-component')).toBeTruthy();
  expect(countEvents('Displayed.Screen.Load.NoScore')).toBe(0);
  arrive[1]();
  await wait();
  expect(screen.getByText('No Perfect Store Data')).toBeTruthy();
  expect(countEvents('Displayed.Screen.Load.NoScore')).toBe(1);
});

test('a press tells the analytics first, and changes only what it is about', async () => {
  await openStoreHub();
  const before = getEvents().length;
  await pressText('Worst');
  await pressText('Worst');
  expect(screen.getByText('Empório')).toBeTruthy();
  await pressText('FAVORITES');
  // Pressing the period that is chosen already leaves the sheet open.
  await pressText('May');
  await press(within(screen.getByTestId('modal-content')).getByText('May'));
  expect(screen.getByText('Selected')).toBeTruthy();
  await press(screen.getByTestId('close-button'));
  await press(screen.getByTestId('header-left-icon'));
  expect(getEvents().slice(before)).toEqual([
    'In.Ranking.Clicked.Worst.PDVs',
    'In.Ranking.Clicked.Worst.PDVs',
    'Clicked.Favorites.Tab',
    'Clicked.Select.Date',
    'Clicked.Back.Cancel',
  ]);
  expect(testHost.calls.at(-1)?.operation).toBe('closeScreen');
  expect(testHost.calls.find(({ args }) => /Worst/.test(String(args[0])))?.args[1]).toMatchObject({
    feature: 'StoreHub',
    description: "Storehub: Em ranking, clicou em 'Menores' PDVs",
    is_qorla: 'false',
  });
});

test('a double tap shares once, and a return to the app fetches the scores once', async () => {
  await openStoreHub();
  const share = screen.getByTestId('store-hub-share-button');
  fireEvent.press(share);
  await press(share);
  expect(countEvents('Clicked.Share.Icon')).toBe(1);

  const paths = ['/strategies?', '/strategies/1?', 'score-ranges', 'pos-ranking', 'pos-score'];
  const count = () =>
    paths.map((path) => testNetwork.requests.filter(({ url }) => url.includes(path)).length);
  const before = count();
  answer('/strategies?', async () => {
    await delay(1000);
    return { body: strategies };
  });
  act(() => focusManager.setFocused(false));
  act(() => focusManager.setFocused(true));
  await settle();
  expect(count()).toEqual(before.map((requests) => requests + 1));
  focusManager.setFocused(undefined);
});

test('favourites say whether they load, have failed or are none; a refresh ends on the ranking', async () => {
  let arrive = () => {};
  testNetwork.answer(
    'GET',
    'pos-score',
    () => new Promise((resolve) => (arrive = () => resolve({ status: 422 }))),
  );
  await openStoreHub();
  await pressText('FAVORITES');
  expect(screen.getByTestId('loading-state-component')).toBeTruthy();
  for (let attempt = 0; attempt < 4; attempt += 1) {
    arrive();
    await wait(5000);
  }
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
  expect(countEvents('Displayed.Screen.Load.Fail')).toBe(0);

  answer('/strategies/2/pos-score', { body: [] });
  testNetwork.answer('GET', '/strategies/2/pos-score', { body: [] });
  await pressText('Strategy 2');
  expect(screen.getByText('No favorites added')).toBeTruthy();
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('FAVORITES');

  testNetwork.answer('GET', '/strategies/2/pos-score', () => new Promise(() => {}));
  act(() => void screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(true);
  await settle();
  expect(screen.UNSAFE_getByType(RefreshControl).props.refreshing).toBe(false);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('RANKING');
});

test('of many favourites the page on show is drawn, also once the phone is turned or some are gone', async () => {
  const createScores = (length: number) =>
    Array.from({ length }, (_, id) => ({ id, name: `Shop ${id}` }));
  answer('/strategies/1/pos-score', { body: createScores(60) });
  await openStoreHub();
  await pressText('FAVORITES');
  const list = screen.getByTestId('favorite-stores-scrollview');
  const layOut = (width: number) =>
    fireEvent(list, 'layout', { nativeEvent: { layout: { width } } });
  layOut(300);
  expect(screen.queryByText('Shop 40')).toBeNull();
  fireEvent.scroll(list, { nativeEvent: { contentOffset: { x: 8 * 300 } } });
  expect(screen.getByText('Shop 40')).toBeTruthy();
  layOut(600);
  expect(screen.getByText('Shop 20')).toBeTruthy();

  answer('/strategies/1/pos-score', { body: createScores(5) });
  await act(() => queryClient.refetchQueries());
  await settle();
  expect(screen.getByText('Shop 4')).toBeTruthy();
});

test('the filter holds the chosen regions until their names have come, and after a reload', async () => {
  const openFilter = () => press(screen.getByTestId('filter-button'));
  const getCount = () => within(screen.getByTestId('filter-button')).getByText(/./).children[0];
  testHost.set('FeatureToggle', 'getValue', 'true', 'score.engine.management');
  await openStoreHub();
  await openFilter();
  await pressText('South');
  await pressText('My team');
  await act(() => queryClient.refetchQueries({ queryKey: ['useRegionalsApi'] }));
  await pressText('North');
  await pressText('South');
  await pressText('See results');
  expect(findRequests('/strategies?').at(-1)).toMatch(/=false&regionId=9&employeeSuperiorId=34$/);

  queryClient.removeQueries({ queryKey: ['useRegionalsApi'] });
  answer('/regions', { status: 422 });
  await openFilter();
  await pressText('See results');
  expect(getCount()).toBe('1');
  await openFilter();
  await press(screen.getByTestId('header-ios-right-icon'));
  await pressText('See results');
  expect(getCount()).toBe('0');
  expect(findRequests('/strategies?').at(-1)).toMatch(/=false$/);
});

test.each<['ios' | 'android', string | Error, string]>([
  ['ios', '2025-03-04T14:05:09Z', NavigationRoutes.POINT_OF_SALE_SCREEN_HOME],
  ['ios', new Error('no date'), NavigationRoutes.STORE_HUB],
  ['android', new Error('not asked'), NavigationRoutes.STORE_HUB],
])('on %s, with the date %s, a shop opens %s', async (os, date, route) => {
  changeBrowserPhone({ os });
  testHost.set('CheckInModule', 'getRealDateISO8601', date);
  await openStoreHub();
  await press(screen.getByTestId('main-store-row'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
  expect(screen.queryAllByText('Try again')).toHaveLength(
    os === 'ios' && date instanceof Error ? 1 : 0,
  );
  const opened = testHost.calls.find(
    ({ operation }) => operation === 'navigateStoreHubToPosDetail',
  );
  expect(opened?.args).toEqual(os === 'android' ? [15, 'Mercado Azul'] : undefined);
});

test('without a connection there is a way to try again, and a way out', async () => {
  changeBrowserPhone({ os: 'android', network: { connected: false, internetReachable: false } });
  await openStoreHub();
  await press(screen.getByTestId('try-again-reconnect'));
  act(() => changeBrowserPhone({ network: { connected: true, internetReachable: true } }));
  await settle();
  expect(screen.getByText('Strategy 3')).toBeTruthy();
  act(() => void pressHardwareBack());
  expect(getEvents()).toEqual([
    'Displayed.Screen.No.Connection',
    'When.No.Connection.Clicked.Retry',
    'Displayed.Screen.Load.Success',
    'Clicked.Back.Cancel',
  ]);
  expect(testHost.calls.at(-1)?.operation).toBe('leaveCurrentScreen');
});
