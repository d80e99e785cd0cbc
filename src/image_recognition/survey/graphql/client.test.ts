import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { Trouble } from '@demo/services/recognition/meetTrouble';
import { newSurvey } from '@demo/services/recognition/newSurvey';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { abortAllRequests } from '@/image_recognition/state/foreground/apolloFetch';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { AppConstant } from '@/services/host/hostModules';
import { clientManager } from './clientManager';
import { createSurveyDocument } from './documents/createSurveyDocument';
import { queryExpectedShelfCount } from './documents/queryExpectedShelfCount';
import { mutate } from './mutate';
import { parseNetworkErrorMessage } from './parseNetworkErrorMessage';
import { query } from './query';

const setNetwork = (connected: boolean, internetReachable: boolean | null) =>
  changeBrowserPhone({ network: { connected, internetReachable } });
const getRetryLines = () =>
  testHost.calls
    .map(({ args }) => String(args[0]))
    .filter((line) => line.includes('[IR_NETWORK]'))
    .map((line) => line.replace('[t] [IR_NETWORK] - ', ''));

const createSurvey = () => mutate({ document: createSurveyDocument, variables: newSurvey });
const countShelves = () =>
  query({
    document: queryExpectedShelfCount,
    variables: { surveyPk: 'demo-u1', itemId: 1, itemType: 'CATEGORY' },
  });

let service: RecognitionService;

beforeEach(() => {
  jest.useFakeTimers();
  setNetwork(true, true);
  irBackgroundTraceId.set('t');
  service = connectRecognition();
});
afterEach(() => jest.useRealTimers());

/** Each request meets the next trouble; after the last one all goes well. */
const planTroubles = (...troubles: (Trouble | undefined)[]) => {
  service.getTrouble = () => troubles.shift();
};

/** Tells how the work ended, and after how many milliseconds. */
async function time<Answer>(work: Promise<Answer>) {
  const start = Date.now();
  let outcome: { answer?: Answer; failure?: Error; after: number } | undefined;
  work.then(
    (answer) => (outcome = { answer, after: Date.now() - start }),
    (failure) => (outcome = { failure, after: Date.now() - start }),
  );
  for (let seconds = 0; !outcome && seconds < 300; seconds++) {
    await jest.advanceTimersByTimeAsync(1_000);
  }
  return outcome;
}

test('a request goes to the configured API with its key, the app version and the trace id', async () => {
  expect(await createSurvey()).toEqual({ data: { createSurvey: 'demo-u1' } });
  expect(testNetwork.requests).toMatchObject([
    {
      url: 'https://stand-in.appsync-api.us-east-1.amazonaws.com/graphql',
      headers: { 'x-api-key': 'stand-in-key', appversion: '10.4.0', traceid: 't' },
      body: { operationName: 'createSurvey', variables: newSurvey },
    },
  ]);

  jest.spyOn(AppConstant, 'getAppVersion').mockImplementationOnce(() => {
    throw new Error('no version');
  });
  await createSurvey();
  expect(testNetwork.requests[1].headers.appversion).toBe('N/A');
});

test('every API and key has one client, and an incomplete configuration none', () => {
  const getClient = (appSyncAddress: string, apiKey: string) =>
    clientManager.getInstance({ appSyncAddress, apiKey });
  const client = getClient('a', 'k');
  expect(getClient('a', 'k')).toBe(client);
  expect(getClient('a', 'l')).not.toBe(client);
  expect(getClient('b', 'k')).not.toBe(client);
  expect(getClient('', 'k')).not.toBe(getClient('', 'k'));
});

test('an API id cannot lead the key to another server', async () => {
  testHost.set('ImageRecognitionModule', 'getConfigs', {
    configs: '{"apiKey":"k","appSync":"evil.example/"}',
  });
  await time(countShelves());
  expect(testNetwork.requests).toEqual([]);
});

test('no answer is kept', async () => {
  expect(await countShelves()).toEqual({ data: { getExpectedShelfCount: 2 } });
  service.expectedShelfCount = 5;
  expect(await countShelves()).toEqual({ data: { getExpectedShelfCount: 5 } });
});

test('a broken connection is tried again after 5 seconds', async () => {
  planTroubles('request lost', 'answer lost');
  expect(await time(createSurvey())).toMatchObject({
    answer: { data: { createSurvey: 'demo-u1' } },
    after: 10_000,
  });
  expect(getRetryLines()).toEqual([
    '[createSurvey] Retry attempt 1 - Error: Network request failed',
    '[createSurvey] Retry attempt 2 - Error: Network request failed',
  ]);
});

test('after three attempts a query answers the failure, and a mutation fails', async () => {
  service.getTrouble = () => 'request lost';
  const failure = 'Network request failed';
  expect(await time(countShelves())).toEqual({
    answer: { data: {}, errorMessage: failure },
    after: 10_000,
  });
  expect(await time(createSurvey())).toMatchObject({
    failure: { message: failure },
    after: 10_000,
  });
  expect(testNetwork.requests).toHaveLength(6);
  expect(getRetryLines()).toContain(
    '[createSurvey] Retry attempt 3: Max retry attempts reached (3) or no error to retry.',
  );
});

test('what the service refuses is not tried again', async () => {
  service.getTrouble = () => 'error';
  expect(await time(createSurvey())).toMatchObject({ failure: expect.any(Error), after: 0 });
  expect((await countShelves()).errorMessage).toContain('told to fail');
  expect(testNetwork.requests).toHaveLength(2);
});

test.each([
  ['offline', false, null],
  ['without internet', true, false],
] as const)('%s nothing is tried again', async (_, connected, internetReachable) => {
  planTroubles('request lost');
  setNetwork(connected, internetReachable);
  expect(await time(createSurvey())).toMatchObject({ failure: expect.any(Error), after: 0 });
  expect(testNetwork.requests).toHaveLength(1);
  expect(getRetryLines()).toEqual([
    '[createSurvey] Retry aborted on attempt 1: No internet connection.',
  ]);
});

test('a request that takes too long is sent again, one that the app cancelled is not', async () => {
  planTroubles('silence');
  expect(await time(createSurvey())).toMatchObject({ answer: expect.anything(), after: 35_000 });
  expect(getRetryLines()).toEqual([
    '[createSurvey] Retrying aborted operation with internet connection.',
    '[createSurvey] Retry attempt 1 - Error: Aborted',
  ]);

  planTroubles('silence');
  const cancelled = time(createSurvey());
  await jest.advanceTimersByTimeAsync(10);
  abortAllRequests();
  expect(await cancelled).toMatchObject({ failure: { name: 'AbortError' } });
  expect(getRetryLines().at(-1)).toBe(
    '[createSurvey] Retry aborted on attempt 1: operation aborted by foreground.',
  );
  expect(testNetwork.requests).toHaveLength(3);
});

test.each([
  [undefined, 'Empty error'],
  [{ errors: [] }, 'Empty error list'],
  [{ errors: undefined }, 'Empty error list'],
  [{ errors: [{ message: 'a' }, { message: 'b' }] }, 'a | b'],
  [new Error('c'), 'c'],
])('the text of %j is %s', (error, text) => {
  expect(parseNetworkErrorMessage(error)).toBe(text);
});
