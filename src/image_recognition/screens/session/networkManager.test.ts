import { testHost } from '@demo/host/testHost';
import { NetworkManager } from '@/image_recognition/screens/session/NetworkManager';
import { changeBrowserPhone } from '@/platform/browserPhone';
import type { NetworkState } from '@/platform/network/NetworkSource';

const { listener } = NetworkManager;
const wifi: NetworkState = {
  type: 'wifi',
  connected: true,
  internetReachable: true,
  wifi: { strength: 80, linkSpeed: 0, downloadSpeed: 72, uploadSpeed: 54 },
};

const turn = (network: Partial<NetworkState>) =>
  changeBrowserPhone({ network: { ...wifi, wifi: undefined, ...network } });
const getLines = () =>
  testHost.calls.filter(({ args }) => args[1] === 'NETWORK_MANAGER').map(({ args }) => args[0]);

beforeEach(() => {
  jest.useFakeTimers();
  testHost.calls.length = 0;
  changeBrowserPhone({ network: wifi });
});
afterEach(() => {
  listener.stop();
  jest.useRealTimers();
});

test('writes the first state, then gathers what changes within half a second', async () => {
  await listener.start('T');
  expect(getLines()).toEqual([
    '[T] Network initial state: {"type":"wifi","isConnected":true,"isInternetReachable":true,"strength":80,"linkSpeed":"n/a","downloadSpeed":"72 Mbps","uploadSpeed":"54 Mbps"}',
  ]);

  jest.advanceTimersByTime(90_000);
  turn({ connected: false });
  jest.advanceTimersByTime(200);
  turn({ connected: false, internetReachable: false });
  jest.advanceTimersByTime(499);
  expect(getLines()).toEqual([
    expect.anything(),
    '[T] Network state: Connection: false | Connection: false; InternetReachable: false - {"type":"wifi","isConnected":false,"isInternetReachable":false,"timeSinceLastChangeMs":90500}',
  ]);

  // Nothing has changed since the last line.
  turn({ connected: false, internetReachable: false });
  jest.advanceTimersByTime(1000);
  expect(getLines()).toHaveLength(2);
});

test('a stop writes what still waits, under its trace id, and a new start begins anew', async () => {
  await listener.start('T');
  const cellular = { carrier: 'Azul', cellularGeneration: '4g' };
  turn({ type: 'cellular', cellular });
  listener.stop();
  turn({ connected: false });
  jest.advanceTimersByTime(1000);
  expect(getLines().slice(1)).toEqual([
    '[T] Network state: Type: cellular - {"type":"cellular","isConnected":true,"isInternetReachable":true,"carrier":"Azul","cellularGeneration":"4g"}',
  ]);

  await listener.restart('U');
  expect(getLines().at(-1)).toMatch(/^\[U\] Network initial state: /);
});

test('writes nothing after a stop that came while the host was asked', async () => {
  const starting = listener.start('T');
  listener.stop();
  await starting;
  turn({ connected: false });
  jest.advanceTimersByTime(1000);
  expect(getLines()).toEqual([]);
});

test('switched off, it says so once and listens to nothing', async () => {
  testHost.set('FeatureToggle', 'getValue', 'false', 'mobile.rn.networkmanager.enabled');
  await listener.start('T');
  turn({ connected: false });
  jest.advanceTimersByTime(1000);
  expect(getLines()).toEqual(['Network Manager is disabled via feature toggle']);
});
