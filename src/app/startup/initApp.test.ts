import { testHost } from '@demo/host/testHost';
import { getRealm } from '@/database/getRealm';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { userParams } from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { syncAppStateAndAudit } from '@/image_recognition/state/foreground/appState';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';
import { noteFinishing } from '@/image_recognition/survey/photos/finishingNote';
import { throttledInitSurveysSync } from '@/image_recognition/survey/sync/throttledInitSurveysSync';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { files } from '@/platform/files/files';
import { getPreferredLanguage } from '@/services/rest/preferredLanguage';
import { initApp } from './initApp';
import { startImageRecognitionEventListener } from './startImageRecognitionEventListener';

jest.mock('@/image_recognition/survey/sync/throttledInitSurveysSync');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  changeBrowserPhone({ network: { connected: false, internetReachable: false } });
});
afterEach(() => jest.useRealTimers());

const hostCalls = (operation: string) =>
  testHost.calls.filter((call) => call.operation === operation);
/** A channel over which nothing was sent shows only in the log that it was told to close. */
const countDisconnections = () =>
  hostCalls('logDebug').filter(({ args }) => String(args[0]).includes('trying to disconnect'))
    .length;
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

  expect(hostCalls('logDebug')[0].args).toEqual(['[RN] disabling reconnection']);
  expect(countDisconnections()).toBe(1);
});

test('reconnection forbidden later: at most one check at once and one after ten seconds', async () => {
  answerHost(false, false);
  initApp();
  await jest.advanceTimersByTimeAsync(0);
  expect(countDisconnections()).toBe(0);

  answerHost(true, true);
  await reachInternet(5);
  expect(countDisconnections()).toBe(1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(countDisconnections()).toBe(2);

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
  expect(countDisconnections()).toBe(0);
});

test('the REST services hear the language that image recognition is set to', () => {
  userParams.set({ locale: 'es-CL' });
  initApp();
  expect(getPreferredLanguage()).toBe('es-CL');
});

test('after a crash with image recognition open, the first surveys sync finds it closed', () => {
  keyValueStorage.set(MMKVKeys.HAS_IR_ACCESS, true);
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  syncAppStateAndAudit('active');
  const seen: boolean[] = [];
  jest.mocked(throttledInitSurveysSync).mockImplementationOnce(async () => {
    seen.push(isIRModuleRunningInForeground());
    return true;
  });
  initApp();
  keyValueStorage.remove(MMKVKeys.HAS_IR_ACCESS);
  expect(seen).toEqual([false]);
});

test('photos of a survey whose finishing was cut off go back to their module', async () => {
  const [oldPath, newPath] = ['module/1.jpg', 's/2.jpg'].map(
    (path) => `${FS_SURVEY_BASE_PATH}/${path}`,
  );
  await files.createFolder(`${FS_SURVEY_BASE_PATH}/s`);
  await files.write(newPath, new Uint8Array([1]));
  noteFinishing({ surveyId: 's', moduleFolder: 'module', photos: [{ oldPath, newPath }] });
  // Opening the store takes real time, which the fake timers don't give.
  await getRealm();
  initApp();
  await jest.advanceTimersByTimeAsync(100);
  expect(await files.getInfo(oldPath)).toBeTruthy();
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
