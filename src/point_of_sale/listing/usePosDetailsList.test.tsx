import { createPosSyncPages } from '@demo/services/createPosSyncPages';
import { shops } from '@demo/data/shops';
import { testNetwork } from '@demo/services/testNetwork';
import type { TestSocket } from '@demo/services/TestSocket';
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { gunzipSync, gzipSync, strFromU8, strToU8 } from 'fflate';
import type { PropsWithChildren } from 'react';
import Toast from 'react-native-toast-message';
import { getRealm } from '@/database/getRealm';
import { Results } from '@/database/Results';
import '@/i18n/i18n';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { network } from '@/platform/network/network';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import { usePosDetailsList } from '@/point_of_sale/listing/usePosDetailsList';
import { guardAccount } from '@/services/guardAccount';
import { disconnect } from '@/services/sync/disconnect';
import { markSyncLastUpdate, tellSyncObservers } from '@/services/sync/pos/markSyncLastUpdate';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { sendApiMessage } from '@/services/sync/sendApiMessage';
import { ServiceRegistry } from '@/services/sync/ServiceRegistry';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

const NOW = new Date('2026-02-01T12:00:00Z');
const sample = shops.slice(0, 6);

let params: PosListingFilterParams | undefined;
const isFocused = jest.fn(() => true);
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={{ isFocused } as never}>
    <NavigationRouteContext value={{ key: 'list', name: 'list', params }}>
      {children}
    </NavigationRouteContext>
  </NavigationContext>
);

const wait = (milliseconds = 10) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const drop = (socket: TestSocket) =>
  act(async () => {
    socket.drop();
    await jest.advanceTimersByTimeAsync(10);
  });

/** Each state that a list has drawn, however short. */
const drawnStates = new Set<ScreenStates>();
function useWatchedList() {
  const list = usePosDetailsList();
  drawnStates.add(list.posDetails.state);
  return list;
}

async function openList(filters?: PosListingFilterParams) {
  params = filters;
  const list = renderHook(useWatchedList, { wrapper });
  await wait();
  // The rest of a long list is read after its first rows.
  await wait();
  return list;
}
type List = Awaited<ReturnType<typeof openList>>;

const titlesOf = ({ result }: List) => result.current.posDetails.data?.map(({ title }) => title);
const stateOf = ({ result }: List) => result.current.posDetails.state;

/** Presses the sync button, then sends the first `pageCount` of the server's three pages. */
async function sync({ result }: List, pageCount = 3) {
  await act(() => result.current.refreshSyncData());
  await wait();
  const socket = testNetwork.sockets[testNetwork.sockets.length - 1];
  const send = (message: object) =>
    socket.receive(gzipSync(strToU8(JSON.stringify(message))).buffer);
  if (socket.readyState === 0) {
    socket.accept();
    send({ type: 'AUTH_ACTION', status: 'SUCCESS' });
    await wait();
  }
  const { payload } = JSON.parse(strFromU8(gunzipSync(socket.sent.at(-1) as Uint8Array)));
  createPosSyncPages(payload.id, sample, 2).slice(0, pageCount).forEach(send);
  return socket;
}

beforeEach(async () => {
  jest.useFakeTimers({ now: NOW });
  jest.spyOn(console, 'log').mockReturnValue();
  ServiceRegistry.clear();
  ServiceRegistry.addSyncModule(sendApiMessage);
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});
afterEach(async () => {
  await disconnect();
  await wait();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the first sync fills the list; a broken one leaves rows and date as they were', async () => {
  const list = await openList();
  expect(list.result.current).toMatchObject({ isLoading: false, searchText: '', filterCount: 0 });
  expect([stateOf(list), list.result.current.lastSync]).toEqual([
    ScreenStates.EMPTY_NO_SYNC,
    undefined,
  ]);

  const socket = await sync(list);
  expect(list.result.current.isLoading).toBe(true);
  expect(stateOf(list)).toBe(ScreenStates.EMPTY_NO_SYNC);
  await wait();
  expect(list.result.current.isLoading).toBe(false);
  expect(titlesOf(list)).toEqual(sample.map(({ name }) => name));
  const { lastSync } = list.result.current;

  await wait(60_000);
  await sync(list, 2);
  await wait();
  expect(list.result.current.isLoading).toBe(true);
  await drop(socket);
  expect(list.result.current).toMatchObject({ isLoading: false, lastSync });
  expect(titlesOf(list)).toHaveLength(6);

  await sync(list);
  await wait();
  expect(list.result.current.lastSync?.getTime()).toBeGreaterThan(lastSync!.getTime());
});

test.each([
  [undefined, ScreenStates.EMPTY_NO_SYNC],
  [{}, ScreenStates.LOADING],
])('with the filters %j the first sync leads straight to its rows', async (filters, meanwhile) => {
  const list = await openList(filters);
  await sync(list);
  drawnStates.clear();
  await wait();
  expect([...drawnStates]).toEqual([meanwhile, ScreenStates.DATA]);
});

test('a list hears of a sync again after the one above it has closed', async () => {
  const lower = await openList();
  const upper = await openList();
  await sync(upper);
  await wait();
  upper.unmount();
  expect(titlesOf(lower)).toHaveLength(6);

  const { lastSync } = lower.result.current;
  await sync(lower);
  await wait();
  expect(lower.result.current.lastSync?.getTime()).toBeGreaterThan(lastSync!.getTime());
});

test('an open list loses the rows of a former user whom the host corrects late', async () => {
  await guardAccount({ client: 'acme.mirvo.example', username: 'ana' });
  const list = await openList();
  await sync(list);
  await wait();
  expect(titlesOf(list)).toHaveLength(6);

  await act(() => guardAccount({ client: 'acme.mirvo.example', username: 'bruno' }));
  await wait();
  expect([titlesOf(list), stateOf(list), list.result.current.lastSync]).toEqual([
    undefined,
    ScreenStates.EMPTY_NO_SYNC,
    undefined,
  ]);
});

test('a double tap asks the server once', async () => {
  const list = await openList();
  act(() => list.result.current.refreshSyncData());
  const socket = await sync(list);
  // The two messages are the login and the request.
  expect(socket.sent).toHaveLength(2);
});

test('after a minute without a page the next sync takes a new connection', async () => {
  const list = await openList();
  const dead = await sync(list, 2);
  await wait(60_000);
  expect(list.result.current.isLoading).toBe(false);
  expect(await sync(list)).not.toBe(dead);
  await wait();
  expect(titlesOf(list)).toHaveLength(6);
});

const offlineToast = {
  type: 'warningToast',
  text1: 'Offline',
  text2: "Your POSs couldn't be updated",
  position: 'bottom',
};
const errorToast = { type: 'errorToast', text1: "Your POSs couldn't be updated" };
test.each<[string, object]>([
  ['offline', offlineToast],
  ['online', { ...errorToast, position: 'bottom' }],
  ['showing a shop by now', { ...errorToast, position: 'top' }],
  ['unable to tell its network', offlineToast],
])('a sync that fails on a phone that is %s says so beside the buttons', async (state, toast) => {
  const show = jest.spyOn(Toast, 'show').mockReturnValue();
  const list = await openList();
  const socket = await sync(list);
  await wait();
  if (state === 'offline') {
    changeBrowserPhone({ network: { connected: false, internetReachable: false } });
  }
  const lookUp = jest.spyOn(network, 'getState');
  if (state === 'unable to tell its network') lookUp.mockRejectedValue(new Error('no answer'));
  // Without a network the socket looks open for a long time.
  await sync(list, 0);
  isFocused.mockReturnValue(state !== 'showing a shop by now');
  if (state !== 'offline') {
    expect(list.result.current.isLoading).toBe(true);
    await drop(socket);
  }
  await wait();
  expect(list.result.current.isLoading).toBe(false);
  expect(show.mock.calls).toEqual([[expect.objectContaining(toast)]]);
  lookUp.mockRestore();
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
});

test('a sync brings in its rows on a phone whose clock was set back', async () => {
  await markSyncLastUpdate(SyncTypes.POINT_OF_SALE_SYNC, new Date('2027-01-01'));
  const list = await openList();
  expect(stateOf(list)).toBe(ScreenStates.EMPTY);
  await sync(list);
  await wait();
  expect(titlesOf(list)).toHaveLength(6);
  expect(list.result.current.lastSync?.getFullYear()).toBe(2026);
});

test('a request that can not be sent ends the spinner', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const list = await openList({});
  await act(() => list.result.current.refreshSyncData());
  await wait();
  expect([list.result.current.isLoading, stateOf(list)]).toEqual([true, ScreenStates.LOADING]);
  await drop(testNetwork.sockets[0]);
  expect([list.result.current.isLoading, stateOf(list)]).toEqual([
    false,
    ScreenStates.EMPTY_NO_SYNC,
  ]);

  ServiceRegistry.clear();
  await act(() => list.result.current.refreshSyncData());
  await wait();
  expect(list.result.current.isLoading).toBe(false);
});

describe('after a sync', () => {
  beforeEach(async () => {
    const realm = await getRealm();
    realm.write(() => {
      shops.forEach((shop) => realm.create('POS_DETAILS', shop));
      realm.create('SyncLastUpdate', { type: 'POINT_OF_SALE_SYNC', lastUpdate: NOW });
    });
  });

  const inStoredOrder = shops.map(({ name }) => name);

  test.each<[PosListingFilterParams, number, (name: string, index: number) => boolean]>([
    [{ types: [], cities: [], orderBy: '' }, 0, () => true],
    [{ cities: ["Santa Bárbara d'Oeste"] }, 1, (name) => name === 'Empório da Praça'],
    [
      { cities: ['Recife'], banners: [3] },
      2,
      (_, index) => shops[index].cityName === 'Recife' && shops[index].bannerId === 3,
    ],
  ])('the choices %j count and narrow the list', async (filters, count, fits) => {
    const list = await openList(filters);
    expect(list.result.current.filterCount).toBe(count);
    expect(titlesOf(list)).toEqual(inStoredOrder.filter(fits));
  });

  test('"name" sorts from A to Z, any other criterion from Z to A', async () => {
    const filters = { cities: ['Curitiba'], banners: [3] };
    const upwards = titlesOf(await openList({ ...filters, orderBy: 'name' }));
    expect(upwards?.[0]).toBe('Farmácia Vida Nova Água Verde');
    const downwards = titlesOf(await openList({ ...filters, orderBy: 'lastVisit' }));
    expect(downwards).toEqual(upwards?.reverse());
  });

  test('the search ignores case and combines with the choices', async () => {
    const realm = await getRealm();
    realm.write(() => realm.create('POS_DETAILS', { ...shops[1], name: "Sam's Club" }, 'all'));
    const list = await openList();
    const search = async (text: string) => {
      await act(() => list.result.current.debouncedSearch(text));
      await wait(5000);
      return titlesOf(list) ?? stateOf(list);
    };
    expect(await search('O AZUL')).toEqual(['Mercado Azul']);
    expect(await search('sam’s club ')).toEqual(["Sam's Club"]);
    expect(await search('nowhere')).toBe(ScreenStates.EMPTY_RESULT);
    expect(await search('')).toHaveLength(shops.length);

    params = { cities: ['Nowhere'] };
    list.rerender({});
    await wait();
    expect(stateOf(list)).toBe(ScreenStates.EMPTY);
  });

  test('a long list shows its first rows ahead, unless it is on show already', async () => {
    const list = await openList();
    const getLengths = async () => {
      // No time passes at first, so that the rest of the list waits to be read.
      await act(async () => {});
      const first = titlesOf(list)?.length;
      await wait();
      return [first, titlesOf(list)?.length];
    };
    await act(() => markSyncLastUpdate(SyncTypes.POINT_OF_SALE_SYNC, new Date('2026-02-02')));
    expect(await getLengths()).toEqual([shops.length, shops.length]);

    params = { orderBy: 'name' };
    list.rerender({});
    expect(await getLengths()).toEqual([50, shops.length]);

    // As after a first sync that broke off: its rows are stored, but not on show.
    await act(async () => tellSyncObservers(SyncTypes.POINT_OF_SALE_SYNC));
    expect(await getLengths()).toEqual([undefined, undefined]);
    await act(() => markSyncLastUpdate(SyncTypes.POINT_OF_SALE_SYNC, new Date('2026-02-03')));
    expect(await getLengths()).toEqual([50, shops.length]);
  });

  test('a store that can not be read is an error', async () => {
    jest.spyOn(Results.prototype, 'slice').mockImplementation(() => {
      throw new Error('broken file');
    });
    jest.spyOn(console, 'error').mockReturnValue();
    expect(stateOf(await openList())).toBe(ScreenStates.ERROR);
    expect(stateOf(await openList({ types: [1] }))).toBe(ScreenStates.ERROR);
  });
});
