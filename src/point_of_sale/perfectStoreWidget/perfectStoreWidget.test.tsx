import { createScoreList } from '@demo/data/perfectStore/createScoreList';
import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PerfectStoreWidgetDispatcher } from '@/app/dispatchers/PerfectStoreWidgetDispatcher';
import { getRealm } from '@/database/getRealm';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { isStoreHubEnabled } from '@/point_of_sale/favorites/isStoreHubEnabled';
import { queryClient } from '@/services/queryClient';

const STORE_HUB = 'mobile.rn.store.hub.enabled';
const STRATEGY_LIST = 'mobile.rn.lp.strategy.list.screen.enabled.temp';

const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
const press = async (id: string) => {
  fireEvent.press(screen.getAllByTestId(id)[0]);
  await settle();
};
const getEvent = (name: string) =>
  testHost.calls.find(({ args }) => args[0] === `LP.${name}.Mobile`)?.args[1];
const countRequests = () =>
  testNetwork.requests.filter(({ url }) => url.includes('consolidated-scores')).length;

/** Opens the widget as the host does, without a navigator around it. */
async function openWidget() {
  render(<PerfectStoreWidgetDispatcher posId={7} />);
  await settle();
}

beforeEach(async () => {
  testNetwork.answer('GET', 'individual-and-consolidated-scores', { body: createScoreList(7, 34) });
  isStoreHubEnabled.set(undefined);
  await getRealm();
  jest.useFakeTimers();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('the host opens what is pressed, and hears of it', async () => {
  await openWidget();
  expect(getEvent('Widget.Display')).toMatchObject({ posId: '7' });

  await press('see-all-button');
  expect(getEvent('WidgetSeeAll.Press')).toMatchObject({ posId: '7', qorla: 'false' });
  await press('strategy-card-touchable-area');
  expect(getEvent('StrategyCard.Press')).toHaveProperty('strategyName');
  expect(
    testHost.calls
      .filter(({ module }) => module === 'NativeNavigation')
      .map(({ operation, args }) => [operation, ...args.slice(0, 2)]),
  ).toEqual([
    ['navigateToStrategyList', 7],
    ['navigateToStrategyDetails', 7, 34],
  ]);
});

test('a star marks the shop at once', async () => {
  await openWidget();
  await press('toggle-pos-favorite-button');
  expect(getEvent('FavoritePOS.Press')).toMatchObject({ favorite: 'true' });
  expect(screen.getByTestId('toggle-pos-favorite-button')).toBeSelected();
});

test('without their flags there are neither star nor list', async () => {
  testHost.set('FeatureToggle', 'getValue', 'false', STORE_HUB);
  testHost.set('FeatureToggle', 'getValue', 'false', STRATEGY_LIST);
  await openWidget();
  expect(screen.queryByTestId('toggle-pos-favorite-button')).toBeNull();
  expect(screen.queryByTestId('see-all-button')).toBeNull();
});

test('two quick presses reload the list once; without a network there is no list', async () => {
  await openWidget();
  const before = countRequests();
  fireEvent.press(screen.getByTestId('sync-button'));
  await act(() => jest.advanceTimersByTimeAsync(400));
  fireEvent.press(screen.getByTestId('sync-button'));
  expect(screen.getByTestId('loading-state-component')).toBeTruthy();
  await settle();
  expect(countRequests()).toBe(before + 1);
  expect(screen.getByTestId('strategies-list-data')).toBeTruthy();

  const connect = (isOn: boolean) =>
    act(async () => changeBrowserPhone({ network: { connected: isOn, internetReachable: isOn } }));
  await connect(false);
  expect(screen.getByTestId('no-connection-card')).toBeTruthy();
  expect(screen.queryByTestId('strategies-list-data')).toBeNull();
  await connect(true);
});
