import { testHost } from '@demo/host/testHost';
import { testNetwork, type TestAnswer } from '@demo/services/testNetwork';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { getRealm } from '@/database/getRealm';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { selloutDataFormat } from '@/point_of_sale/selloutWidget/selloutDataFormat';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { queryClient } from '@/services/queryClient';

const information = {
  lastSalesDate: '2024-03-05',
  indicators: [
    { description: 'Average ticket', value: '$12.50' },
    { description: 'Revenue', value: 'R$10' },
    { description: 'Change', value: '-5%' },
    { description: 'Products without stock', value: 3 },
  ],
};

const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
const hasEvent = () =>
  testHost.calls.some(({ args }) => args[0] === 'PosDetails.SellOutSeeAll.Click.Mobile');

async function openPanels(answer: TestAnswer = { body: information }) {
  testNetwork.answer('GET', '/point-of-sale/7/information', answer);
  testHost.set(
    'FeatureToggle',
    'getAccesProfileConfigValue',
    false,
    AccessProfileConfig.PERFECT_STORE,
  );
  render(
    <App
      initialRoute={NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR}
      initialParams={{ initialParams: { posId: 7, itineraryDateISO8601: '2024-03-05T15:00:00Z' } }}
    />,
  );
  // The request waits for the host's access record.
  await settle();
  await settle();
}

beforeEach(async () => {
  await getRealm();
  jest.useFakeTimers();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test.each([
  ['$12.50', '$ 12.50'],
  ['R$10', 'R$ 10'],
  ['R$ 88,50', 'R$ 88,50'],
  ['-5%', '- 5%'],
  ['12%', '12%'],
  ['none', 'none'],
  [42, '42'],
  [0, ''],
  [undefined, ''],
])('%s is written as "%s"', (value, text) => expect(selloutDataFormat(value)).toBe(text));

test('three figures of the shop, and a press that leads to all of them', async () => {
  const consoleError = jest.spyOn(console, 'error');
  // The service may give all indicators the same `order`.
  const sent = information.indicators.map((indicator) => ({ ...indicator, order: 1 }));
  await openPanels({ body: { ...information, indicators: [null, ...sent] } });
  expect(consoleError).not.toHaveBeenCalled();
  expect(screen.getByTestId('sellout-title')).toHaveTextContent('Sell out | March');
  expect(screen.getByTestId('sales-date')).toHaveTextContent('Sales date: 05 Mar 2024');
  expect(screen.getAllByTestId('field-title')).toHaveLength(3);
  for (const value of ['$ 12.50', 'R$ 10', '- 5%']) expect(screen.getByText(value)).toBeTruthy();
  expect(screen.getByText('Show all (4)')).toBeTruthy();

  fireEvent.press(screen.getByTestId('sellout-card'));
  await settle();
  expect(hasEvent()).toBe(true);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SelloutIndicatorsScreen',
    params: information,
  });
});

test.each([undefined, null, 'yesterday'])(
  'with the date %s the card leads nowhere',
  async (date) => {
    const indicators = information.indicators.slice(0, 2);
    await openPanels({ body: { indicators, lastSalesDate: date } });
    expect(screen.getByTestId('sellout-title')).toHaveTextContent('Sell out');
    expect(screen.queryByTestId('sales-date')).toBeNull();
    expect(screen.queryByText(/^Show all/)).toBeNull();
    fireEvent.press(screen.getByTestId('sellout-card'));
    await settle();
    expect(hasEvent()).toBe(false);
  },
);

test.each([{ body: { indicators: [] } }, { body: null }, { status: 204 }, { status: 404 }])(
  'no figures with %j',
  async (answer) => {
    await openPanels(answer);
    expect(
      screen.getByText('This POS does not have sales and stock data synchronized yet'),
    ).toBeTruthy();
  },
);

test('a failed request says nothing about the figures, and is repeated on return', async () => {
  await openPanels({ status: 400 });
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
  testNetwork.answer('GET', '/point-of-sale/7/information', { body: information });
  act(() => focusManager.setFocused(false));
  act(() => focusManager.setFocused(true));
  await settle();
  expect(screen.getByTestId('sellout-card')).toBeTruthy();
  focusManager.setFocused(undefined);
});

test.each([false, true])('without internet no old figures show, Wi-Fi %s', async (connected) => {
  await openPanels();
  await act(async () => changeBrowserPhone({ network: { connected, internetReachable: false } }));
  expect(screen.getByTestId('no-connection-card')).toBeTruthy();
  expect(screen.queryByTestId('sellout-card')).toBeNull();
  await act(async () =>
    changeBrowserPhone({ network: { connected: true, internetReachable: true } }),
  );
});
