import '@shopify/flash-list/jestSetup';
import { shops } from '@demo/data/shops';
import { testHost } from '@demo/host/testHost';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { App } from '@/app/App';
import { getRealm } from '@/database/getRealm';
import '@/i18n/i18n';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { formatDatetime } from '@/point_of_sale/listing/home/formatDatetime';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { queryClient } from '@/services/queryClient';

const sample = shops.filter(({ cityName }) => cityName === 'Recife').slice(0, 5);

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await settle();
};
const pressId = async (testID: string) => {
  fireEvent.press(screen.getByTestId(testID));
  await settle();
};
const titles = () =>
  screen
    .getAllByTestId('pos-row-wrapper')
    .map((row) => within(row).getAllByText(/./)[0].props.children);

async function openList() {
  render(<App initialRoute={NavigationRoutes.POINT_OF_SALE_LISTING_NAVIGATOR} />);
  await settle();
}

beforeEach(async () => {
  jest.useFakeTimers();
  changeBrowserPhone({ os: 'android' });
  const realm = await getRealm();
  realm.write(() => {
    realm.deleteAll();
    sample.forEach((shop) => realm.create('POS_DETAILS', shop));
    realm.create('SyncLastUpdate', {
      type: 'POINT_OF_SALE_SYNC',
      lastUpdate: new Date(2025, 2, 4, 14, 5, 9),
    });
  });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('opens', async () => {
  await openList();
  console.log(titles());
  screen.debug();
});
