import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import { newSurvey } from '@demo/services/recognition/newSurvey';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { useSyncStore } from '@/image_recognition/state/stores/useSyncStore';
import { createSurveyDocument } from './documents/createSurveyDocument';
import { onSurveyChangesDocument } from './documents/onSurveyChangesDocument';
import { requestPreProcessDocument } from './documents/requestPreProcessDocument';
import { mutate } from './mutate';
import { subscribe } from './subscribe';

const item = { surveyPk: 'demo-u1', itemId: 1, itemType: 'CATEGORY' };
const onData = jest.fn();
const onError = jest.fn();

interface Options {
  unsubscribeOnFirstData?: boolean;
  shouldSkipTimeout?: boolean;
  customTimeoutMs?: number;
}

const listen = (options?: Options) =>
  subscribe({
    document: onSurveyChangesDocument,
    variables: item,
    onData,
    onError,
    extraInfo: 'extra',
    ...options,
  });
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1_000);
const countOpenSockets = () =>
  testNetwork.sockets.filter(({ readyState }) => readyState === 1).length;

let service: RecognitionService;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  irBackgroundTraceId.set('t');
  service = connectRecognition();
});
afterEach(() => {
  useSyncStore.getState().clearSubscriptions();
  jest.useRealTimers();
});

/** Sends the photos of one module, whose verdict is then the service's next event. */
async function sendModule(): Promise<void> {
  await mutate({ document: createSurveyDocument, variables: newSurvey });
  const { data } = await mutate({
    document: requestPreProcessDocument,
    variables: { ...item, images: 1 },
  });
  await service.putPhoto(data!.requestPreProcess!.imagesUrl![0], Uint8Array.of(1));
}

test('an event reaches the caller and ends the subscription', async () => {
  await listen();
  await pass(118);
  await sendModule();
  await pass(1);

  expect(onData).toHaveBeenCalledTimes(1);
  expect(onData).toHaveBeenCalledWith({
    data: {
      onSurveyChanges: expect.objectContaining({
        ...item,
        preProcessResult: expect.objectContaining({ status: 'PROCESSING', problems: [] }),
        surveyProcessResult: null,
      }),
    },
    extraInfo: 'extra',
  });
  expect(countOpenSockets()).toBe(0);
  await pass(400);
  expect(onError).not.toHaveBeenCalled();
});

test('a lasting subscription hears every event until the sync store ends it', async () => {
  await listen({ unsubscribeOnFirstData: false });
  service.problems = ['BAD_ANGLE'];
  for (const events of [1, 2]) {
    await sendModule();
    await pass(121);
    expect(onData).toHaveBeenCalledTimes(events);
  }
  useSyncStore.getState().clearSubscriptions();
  await pass(0);
  expect(countOpenSockets()).toBe(0);
  expect(jest.getTimerCount()).toBe(0);
});

test('without an event onSurveyChanges fails after three waits', async () => {
  await listen({ customTimeoutMs: 60_000 });
  await pass(189);
  expect(onError).not.toHaveBeenCalled();
  await pass(1);
  expect(onError).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledWith({
    message: '[onSurveyChanges] Request timed out after 60000 ms',
    extraInfo: 'extra',
  });
  expect(testNetwork.sockets).toHaveLength(3);
  expect(countOpenSockets()).toBe(0);
});

test('a wait without end outlives every time-out', async () => {
  await listen({ shouldSkipTimeout: true });
  await pass(3_600);
  expect(onError).not.toHaveBeenCalled();
  expect(countOpenSockets()).toBe(1);
});

test('a lost connection is opened again, and so is one that fell silent', async () => {
  await listen({ shouldSkipTimeout: true });
  await pass(1);
  testNetwork.sockets[0].drop();
  await pass(5);
  expect(countOpenSockets()).toBe(1);

  // Only the server's end is gone, as when a phone changes its network.
  testNetwork.sockets[1].receive = () => {};
  await pass(305);
  expect(testNetwork.sockets).toHaveLength(3);
  await sendModule();
  await pass(1);
  expect(onData).toHaveBeenCalledTimes(1);
});

test('a subscription that ends while it connects leaves nothing behind', async () => {
  testNetwork.serve('/graphql', () => {});
  const handle = await listen();
  await pass(1);
  handle?.unsubscribe();
  await pass(60);
  expect(testNetwork.sockets).toMatchObject([{ readyState: 3 }]);
  expect(jest.getTimerCount()).toBe(0);
});

test('a subscription that cannot start tells why', async () => {
  const failure = new Error('no configuration');
  testHost.set('ImageRecognitionModule', 'getConfigs', failure);
  expect(await listen()).toBeUndefined();
  expect(onError).toHaveBeenCalledWith({ e: failure, extraInfo: 'extra' });
});

test('a wrong key is refused', async () => {
  testHost.set('ImageRecognitionModule', 'getConfigs', {
    configs: '{"apiKey":"wrong","appSync":"stand-in"}',
  });
  await listen();
  await pass(10);
  expect(onError).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining('UnauthorizedException') }),
  );
});
