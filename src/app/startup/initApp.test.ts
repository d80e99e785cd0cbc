import { testHost } from '@demo/host/testHost';
import { throttledInitSurveysSync } from '@/image_recognition/survey/throttledInitSurveysSync';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { disconnect } from '@/services/sync/disconnect';
import { initApp } from './initApp';
import { startImageRecognitionEventListener } from './startImageRecognitionEventListener';

jest.mock('@/image_recognition/survey/throttledInitSurveysSync');
jest.mock('@/services/sync/disconnect');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  changeBrowserPhone({ network: { connected: false, internetReachable: false } });
});
afterEach(() => jest.useRealTimers());

const hostCalls = (operation: string) =>
  testHost.calls.filter((call) => call.operation === operation);
const answerHost = (disableReconnection: unknown, forceDisconnection: unknown) => {
  testHost.set('FeatureToggle', 'shouldDisableReconnection', disableReconnection);
  testHost.set('FeatureToggle', 'shouldForceDisconnection', forceDisconnection);
};
async function reachInternet(times: number): Promise<void> {
  for (let time = 0; time < times; time++) {
    changeBrowserPhone({ network: { connected: true, internetReachable: true } });
    await jest.advanceTimersByTimeAsync(100);
  }
}

test('reconnection disabled at start: says so, checks once and watches nothing', async () => {
  answerHost(true, true);
  initApp();
  await reachInternet(5);

  expect(hostCalls('logDebug').map(({ args }) => args[0])).toEqual(['[RN] disabling reconnection']);
  expect(disconnect).toHaveBeenCalledTimes(1);
});

test('reconnection forbidden later: at most one check at once and one after ten seconds', async () => {
  answerHost(false, false);
  initApp();
  await jest.advanceTimersByTimeAsync(0);
  expect(disconnect).not.toHaveBeenCalled();

  answerHost(true, true);
  await reachInternet(5);
  expect(disconnect).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(disconnect).toHaveBeenCalledTimes(2);

  answerHost(false, true);
  const asked = hostCalls('shouldForceDisconnection').length;
  await reachInternet(1);
  expect(hostCalls('shouldForceDisconnection')).toHaveLength(asked);
});

test('neither a silent host nor a missing agent stops the other steps', async () => {
  answerHost(new Error('no answer'), new Error('no answer'));
  testHost.set('Instana', 'setup', new Error('no agent'));
  initApp();
  await reachInternet(1);

  expect(hostCalls('initNetworkListener')).toHaveLength(1);
  expect(disconnect).not.toHaveBeenCalled();
});

test('each photo-sync event of the host starts one surveys sync', () => {
  startImageRecognitionEventListener();
  testHost.emit('imageRecognitionSyncPhotos');

  expect(hostCalls('audit').map(({ args }) => args)).toEqual([
    ['[RN] Survey sync started from ios timeline refresh', 'IOS_TIMELINE_REFRESH'],
  ]);
  expect(throttledInitSurveysSync).toHaveBeenCalledTimes(1);
  expect(throttledInitSurveysSync).toHaveBeenCalledWith('ios-timeline-refresh');
});
