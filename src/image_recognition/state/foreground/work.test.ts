import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import {
  irBackgroundTraceId,
  irForegroundTraceId,
  workForegroundAbortControllerSignal,
} from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { hasRunOnce, resetRunOnce, runOnce } from '@/image_recognition/state/storage/runOnce';
import {
  abortAllRequests,
  apolloFetch,
  countAbortions,
} from '@/image_recognition/state/foreground/apolloFetch';
import {
  clearAppStatePersistence,
  forgetRunningModule,
  syncAppStateAndAudit,
} from '@/image_recognition/state/foreground/appState';
import { createIRTraceID } from '@/image_recognition/state/audit/createIRTraceID';
import { getForegroundAborted } from '@/image_recognition/state/foreground/foregroundAborted';
import {
  executeWorkForegroundAbortController,
  storeWorkForegroundAbortController,
} from '@/image_recognition/state/foreground/foregroundWork';
import { getIRTraceID } from '@/image_recognition/state/audit/getIRTraceID';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';
import { changeBrowserPhone } from '@/platform/browserPhone';

const URL = 'https://api.example/graphql';
const setInternet = (internetReachable: boolean | null) =>
  changeBrowserPhone({ network: { connected: true, internetReachable } });
const getLines = () =>
  testHost.calls.map(({ args }) => String(args[0])).filter((line) => !line.includes('IR_TRACE_ID'));

beforeEach(() => {
  jest.useFakeTimers();
  setInternet(true);
  irBackgroundTraceId.set(null);
  irForegroundTraceId.set(null);
  workForegroundAbortControllerSignal.set(null);
});
afterEach(() => jest.useRealTimers());

/** Starts a request that no server answers, and tells how it ended. */
function startSilentRequest() {
  testNetwork.answer('POST', URL, () => new Promise(() => {}));
  const request = { failure: undefined as unknown };
  apolloFetch(URL, { method: 'POST' }).catch((failure) => (request.failure = failure));
  return request;
}

describe('a GraphQL request', () => {
  test('answers what the server said', async () => {
    testNetwork.answer('POST', URL, { status: 418, body: { a: 1 }, headers: { 'x-b': 'c' } });
    const response = await apolloFetch(URL, { method: 'POST', body: 'q' });
    expect([response.status, response.headers.get('x-b'), await response.json()]).toEqual([
      418,
      'c',
      { a: 1 },
    ]);
    expect(testNetwork.requests[0].body).toBe('q');
    expect(jest.getTimerCount()).toBe(0);
  });

  test('ends after 30 seconds, also when only the body is missing', async () => {
    const request = startSilentRequest();
    jest
      .spyOn(globalThis, 'fetch')
      .mockResolvedValueOnce({ text: () => new Promise(() => {}) } as Response);
    const halfAnswered = apolloFetch(URL).catch((failure) => failure);

    await jest.advanceTimersByTimeAsync(29_999);
    expect(request.failure).toBeUndefined();
    await jest.advanceTimersByTimeAsync(1);
    expect(request.failure).toMatchObject({ name: 'AbortError' });
    expect(await halfAnswered).toMatchObject({ name: 'AbortError' });
    expect(getForegroundAborted(request.failure)).toBe(false);
  });

  test('ends when the internet is gone, not while nobody knows', async () => {
    const request = startSilentRequest();
    setInternet(null);
    await jest.advanceTimersByTimeAsync(10);
    expect(request.failure).toBeUndefined();
    setInternet(false);
    await jest.advanceTimersByTimeAsync(0);
    expect(request.failure).toMatchObject({ name: 'AbortError' });
  });

  test('carries the mark of a wanted end only when it was running then', async () => {
    const before = countAbortions();
    const requests = [startSilentRequest(), startSilentRequest()];
    abortAllRequests();
    const later = startSilentRequest();
    await jest.advanceTimersByTimeAsync(30_000);

    expect(requests.map(({ failure }) => getForegroundAborted(failure))).toEqual([true, true]);
    expect(later.failure).toMatchObject({ name: 'AbortError' });
    expect(getForegroundAborted(later.failure)).toBe(false);
    expect(countAbortions()).toBe(before + 1);
    expect(getLines()).toEqual(['[IR_APOLLO_CLIENT] - [INFO] - Aborting all requests - 2']);
  });
});

test('the foreground work is cancelled on the next tick, with its requests', async () => {
  const controller = new AbortController();
  storeWorkForegroundAbortController(controller);
  const request = startSilentRequest();
  const done = executeWorkForegroundAbortController('IR_BRIDGE');
  expect(controller.signal.aborted).toBe(false);

  await jest.advanceTimersByTimeAsync(0);
  await done;
  expect(controller.signal.aborted).toBe(true);
  expect(getForegroundAborted(request.failure)).toBe(true);
  expect(getLines()).toEqual([
    '[IR_BRIDGE] - [INFO] - Aborting the current work foreground signal',
    '[IR_APOLLO_CLIENT] - [INFO] - Aborting all requests - 1',
  ]);
});

test('each context has its own trace id, and the app state tells which one holds', async () => {
  jest.setSystemTime(1_700_000_000_000);
  const ids = Promise.all([createIRTraceID(), createIRTraceID('background')]);
  expect(getIRTraceID('foreground')).toBeNull();
  await jest.advanceTimersByTimeAsync(0);
  const [foreground, background] = await ids;

  expect(foreground).toMatch(/^ir-foreground-1700000000000-[\da-z]{1,8}$/);
  expect(background).toMatch(/^ir-background-1700000000000-[\da-z]{1,8}$/);
  expect([getIRTraceID('foreground'), getIRTraceID('background')]).toEqual([
    foreground,
    background,
  ]);
  syncAppStateAndAudit('active');
  expect(getIRTraceID()).toBe(foreground);
  syncAppStateAndAudit('inactive');
  expect(getIRTraceID()).toBe(background);
  expect(getLines().map((line) => line.replace(/^.*INFO/, ''))).toEqual([
    '] - Changed to foreground',
    '] - Changed to background',
  ]);
});

test('neither closing the screens nor a crash leaves the module running', () => {
  syncAppStateAndAudit('active');
  clearAppStatePersistence('active');
  expect(isIRModuleRunningInForeground()).toBe(false);
  expect(keyValueStorage.getString(MMKVKeys.IR_LAST_KNOWN_APP_STATE)).toBe('active');

  syncAppStateAndAudit('active');
  expect(isIRModuleRunningInForeground()).toBe(true);
  forgetRunningModule();
  expect(isIRModuleRunningInForeground()).toBe(false);
});

test('work that runs once is tried again after a failure', async () => {
  const key = MMKVKeys.IR_DEVICE_EVALUATION;
  const work = jest.fn().mockRejectedValueOnce(new Error('busy'));
  await expect(runOnce(key, work)).rejects.toThrow('busy');
  await runOnce(key, work);
  await runOnce(key, work);
  expect(work).toHaveBeenCalledTimes(2);
  expect(hasRunOnce(key)).toBe(true);
  resetRunOnce(key);
  expect(hasRunOnce(key)).toBe(false);
});
