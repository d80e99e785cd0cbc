import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { getRealm } from '@/database/getRealm';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import {
  irBackgroundTraceId,
  irForegroundTraceId,
} from '@/image_recognition/state/signals/sessionSignals';
import { abortAllRequests } from '@/image_recognition/state/foreground/apolloFetch';
import { notePhotoStore } from '@/image_recognition/state/foreground/outages';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { removeTestPhotos } from '@/image_recognition/survey/photos/testPhotos';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { setPassEndListener } from '@/image_recognition/survey/sync/passes';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';
import { storeTestSurvey } from '@/image_recognition/survey/sync/storeTestSurvey';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { files } from '@/platform/files/files';
import { network } from '@/platform/network/network';

const now = '2024-03-10T14:07:09.120Z';
let service: RecognitionService;
/** Hears whether a later pass has to follow. */
const onPassEnd = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['queueMicrotask'] });
  setReachable(true);
  irBackgroundTraceId.set('b');
  irForegroundTraceId.set('f');
  useSurveyStore.getState().setApplicationId(null);
  service = connectRecognition();
  notePhotoStore(false);
  onPassEnd.mockClear();
  setPassEndListener(onPassEnd);
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
  await removeTestPhotos();
  testHost.calls.length = 0;
});
afterEach(() => jest.useRealTimers());

const setReachable = (internetReachable: boolean) =>
  changeBrowserPhone({ network: { connected: true, internetReachable } });

/** Runs a whole pass, with the waits between repeated requests. */
async function sync(...args: Parameters<typeof startSurveysSync>): Promise<void> {
  let hasEnded = false;
  void startSurveysSync(...args).finally(() => (hasEnded = true));
  while (!hasEnded) await jest.advanceTimersByTimeAsync(1_000);
}

const hasPhotos = async (id: string) => !!(await files.getInfo(`${FS_SURVEY_BASE_PATH}/${id}`));
const getSteps = () =>
  service.calls.map(({ operation, variables }) =>
    operation === 'requestPreProcess' ? `${operation} ${variables.images}` : operation,
  );
const getLines = () =>
  testHost.calls.filter(({ module }) => module === 'Logger').map(({ args }) => String(args[0]));
const getLastLine = () => getLines().at(-1)?.replace('[b] [IR_SYNC] [IR_SURVEY] - ', '');

test('a stored survey gets its key, its photos go out and it is processed once', async () => {
  await storeTestSurvey('1', [2, 1]);
  await sync();

  expect(getSteps()).toEqual([
    'createSurvey',
    ...['requestPreProcess 2', 'putPhoto', 'putPhoto'],
    ...['requestPreProcess 1', 'putPhoto'],
    'processSurvey',
  ]);
  const survey = (await getSurvey('1'))!;
  const jobs = survey.modules.map(({ jobPk }) => jobPk!);
  expect(service.processed).toMatchObject([
    {
      surveyPk: 'demo-1',
      repliedAt: now,
      background: true,
      jobSequence: [
        { jobPk: jobs[0], display: 1, module: 1 },
        { jobPk: jobs[1], display: 1, module: 2 },
      ],
    },
  ]);
  expect(
    jobs.map((job) => service.getPhotos(job).map((photo) => `${Buffer.from(photo!)}`)),
  ).toEqual([['1 1-1.jpg', '1 1-2.jpg'], ['1 2-1.jpg']]);
  expect(survey).toMatchObject({ sentAt: expect.any(String), surveyPk: 'demo-1' });
  expect(await hasPhotos('1')).toBe(false);
  expect(onPassEnd.mock.calls).toEqual([['surveys', false]]);
  expect(getLastLine()).toBe(
    'Finished surveys sync from: reconnection - Success: 1 | Failed: 0 | Total: 1',
  );
  const time = { startTime: expect.any(Number), duration: expect.any(Number) };
  const meta = expect.objectContaining({ surveyPk: 'demo-1', jobsCount: '2' });
  expect(testHost.calls.map(({ args }) => args)).toContainEqual([
    'ri_survey_sync_time',
    { ...time, meta },
  ]);
});

describe('after nine failures', () => {
  const error = { message: 'PRE_PROCESS_ERROR', createdAt: '2024-03-09T14:07:09.120Z' };
  beforeEach(() => storeTestSurvey('1', [1], { syncErrors: Array(9).fill(error) }));

  test('one more gives the survey up', async () => {
    service.getTrouble = (operation) => (operation === 'requestPreProcess' ? 'error' : undefined);
    await sync();
    expect(await getSurvey('1')).toMatchObject({ deadLettered: true, syncErrors: { length: 10 } });
    expect(testHost.calls).toContainEqual({
      module: 'Instana',
      operation: 'reportEvent',
      args: ['ri_survey_dead_lettered', { meta: { surveyId: '1', surveyPk: 'demo-1' } }],
    });
    expect(await hasPhotos('1')).toBe(true);
  });

  test.each(['requestPreProcess', 'putPhoto'])(
    'while %s gets no answer the survey goes on waiting',
    async (broken) => {
      service.getTrouble = (operation) => (operation === broken ? 'request lost' : undefined);
      await sync();
      expect(await getSurvey('1')).toMatchObject({ deadLettered: null, syncErrors: { length: 9 } });
    },
  );

  test('without a network the survey goes on waiting', async () => {
    service.getTrouble = (operation) => {
      if (operation === 'requestPreProcess') setReachable(false);
      return undefined;
    };
    await sync();
    expect(await getSurvey('1')).toMatchObject({ deadLettered: null, syncErrors: { length: 9 } });

    service.getTrouble = () => undefined;
    setReachable(true);
    await sync();
    expect(await getSurvey('1')).toMatchObject({ sentAt: expect.any(String) });
  });
});

test('a failed module holds up neither the others nor the next survey', async () => {
  await storeTestSurvey('1', [2, 1, 1]);
  await storeTestSurvey('2', [1]);
  const requests: string[] = [];
  service.getTrouble = (operation) => {
    requests.push(operation);
    const count = requests.filter((request) => request === operation).length;
    // All attempts at the first photo, and the job of the third module.
    const isFailure =
      (operation === 'putPhoto' && count <= 4) ||
      (operation === 'requestPreProcess' && count === 3);
    return isFailure ? 'error' : undefined;
  };
  await sync();
  expect(getLastLine()).toContain('Success: 1 | Failed: 1 | Total: 2');
  expect(await getSurvey('1')).toMatchObject({
    sentAt: null,
    modules: [{ sentAt: null }, { sentAt: expect.any(String) }, { sentAt: null }],
    syncErrors: [{ message: 'SEND_MODULE_IMAGE_ERROR; PRE_PROCESS_ERROR' }],
  });

  service.calls.length = 0;
  await jest.advanceTimersByTimeAsync(15 * 60_000);
  await sync();
  expect(getSteps()).toEqual([
    ...['requestPreProcessLinks', 'putPhoto', 'putPhoto'],
    ...['requestPreProcess 1', 'putPhoto'],
    'processSurvey',
  ]);
  expect(service.processed).toHaveLength(2);
});

test.each([
  [
    'too many addresses fail',
    { jobPk: 'j', imagesUrl: ['https://a/1', 'https://a/2', 'https://a/3'] },
    { sentAt: null, syncErrors: ['ZIP_PHOTOS_WITH_URL_URLS_AND_PHOTOS_LENGHT_SHOULD_MATCH'] },
  ],
  [
    'a finished item needs no photos',
    { status: 'SURVEY_ITEM_FINISHED' },
    { sentAt: expect.any(String), syncErrors: [] },
  ],
])('%s', async (_, requestPreProcess, { sentAt, syncErrors }) => {
  await storeTestSurvey('1', [2], { surveyPk: 'demo-1' });
  testNetwork.answer('POST', '/graphql', { body: { data: { requestPreProcess } } });
  await sync();
  expect(testNetwork.requests).toHaveLength(1);
  expect(await getSurvey('1')).toMatchObject({
    sentAt,
    syncErrors: syncErrors.map((message) => ({ message })),
  });
  expect(await hasPhotos('1')).toBe(!sentAt);
});

const setClient = (client: string) => testHost.set('AccessInfo', 'currentAccess', { client });
const failAt = (broken: string) => () => {
  service.getTrouble = (operation) => (operation === broken ? 'error' : undefined);
};

test.each<[string, number, () => void]>([
  [
    'the host can’t name the account',
    0,
    () => testHost.set('AccessInfo', 'currentAccess', new Error('no answer')),
  ],
  ['another tenant is logged in', 0, () => setClient('other.mirvo.example')],
  ['the survey gets no key', 0, failAt('createSurvey')],
  ['the survey isn’t processed', 0, failAt('processSurvey')],
  ['the item is open', 0, () => useSurveyStore.getState().setApplicationId('1/5/0')],
  [
    'the upload address has expired',
    0,
    () => {
      service.getTrouble = (operation) => {
        if (operation === 'putPhoto') jest.setSystemTime(Date.now() + 20 * 60_000);
        return undefined;
      };
    },
  ],
  [
    'the connection is too slow for the photo store',
    0,
    () => {
      const body = '<Error><Code>RequestTimeout</Code><Message>Your socket connection</Message>';
      testNetwork.answer('PUT', '/photos/', { status: 400, body });
    },
  ],
  ['the service refuses a module', 1, failAt('requestPreProcess')],
])('a later pass follows when %s', async (_, tries, happen) => {
  await storeTestSurvey('1', [1]);
  happen();
  await sync();
  expect(onPassEnd.mock.calls).toEqual([['surveys', true]]);
  expect(await getSurvey('1')).toMatchObject({ sentAt: null, syncErrors: { length: tries } });
});

test('a later pass follows as long as a survey of another tenant waits', async () => {
  await storeTestSurvey('1', [1]);
  await storeTestSurvey('2', [1], { tenant: 'other' });
  await sync();
  expect(await getSurvey('1')).toMatchObject({ sentAt: expect.any(String) });
  setClient('other.mirvo.example');
  await sync();
  expect(await getSurvey('2')).toMatchObject({ sentAt: expect.any(String) });
  expect(onPassEnd.mock.calls).toEqual([
    ['surveys', true],
    ['surveys', false],
  ]);
});

test('a service that refuses everything for ten hours costs no survey', async () => {
  await storeTestSurvey('1', [1]);
  failAt('requestPreProcess')();
  for (let pass = 0; pass < 60; pass++) {
    await sync('finish-survey');
    await jest.advanceTimersByTimeAsync(10 * 60_000);
  }
  expect(await getSurvey('1')).toMatchObject({ deadLettered: null, syncErrors: { length: 9 } });

  // A push message is sent once the service works again, so it waits for nothing.
  service.getTrouble = () => undefined;
  await sync('messaging-force-sync');
  expect(await getSurvey('1')).toMatchObject({ sentAt: expect.any(String) });
});

test.each([
  ['goes on at once', undefined, ['1', '2'], 2],
  // It would upload all photos again at each opening.
  ['waits for a later pass while the photo store is down', 'putPhoto', [], 1],
  ['goes on only once after each cancelling', 'requestPreProcess', [], 2],
])('a pass that a new session has cut %s', async (_, broken, sent, passes) => {
  await storeTestSurvey('1', [1]);
  await storeTestSurvey('2', [1]);
  let keys = 0;
  service.getTrouble = (operation) => {
    if (operation === 'createSurvey' && ++keys === 1) abortAllRequests();
    return operation === broken ? 'error' : undefined;
  };
  await sync();
  expect(service.processed.map(({ surveyPk }) => surveyPk).sort()).toEqual(
    sent.map((id) => `demo-${id}`),
  );
  const starts = getLines().filter((line) => line.includes('Starting surveys sync'));
  expect(starts).toHaveLength(passes);
  // However often the promoter opens the next item, a pass costs a refused survey one try.
  const tries = [await getSurvey('1'), await getSurvey('2')].map((one) => one?.syncErrors.length);
  expect(tries).toEqual(broken === 'requestPreProcess' ? [1, 1] : [0, 0]);
});

test('only surveys of this account go out, and not the one that is open', async () => {
  await storeTestSurvey('open', [1]);
  await storeTestSurvey('other', [1], { tenant: 'other' });
  await storeTestSurvey('keyless', [1], { createdAt: '2024-03-05T14:07:09.000Z' });
  await storeTestSurvey('ready', [1]);
  useSurveyStore.getState().setApplicationId('open/5/0');
  testHost.calls.length = 0;
  const troubles = ['error'] as const;
  let requests = 0;
  service.getTrouble = () => troubles[requests++];

  const [, processed] = await Promise.all([
    sync('background-task'),
    startSurveysSync('messaging-force-sync').then(() => service.processed.length),
  ]);
  expect(processed).toBe(2);

  const lines = getLines().filter((line) => line.includes('[IR_SURVEY]'));
  expect(lines.map((line) => line.replace('[b] [IR_SYNC] [IR_SURVEY] - ', ''))).toEqual([
    '[INFO] - Sync is already running - From messaging-force-sync',
    expect.stringContaining(
      'Starting surveys sync from: background-task - Total pending surveys: 3',
    ),
    expect.stringMatching(/Found old surveys not synced\. Total: 1\. Details: .*keyless/s),
    '[ERROR] - Survey: keyless - Message: Failed to create survey PK',
    'Finished surveys sync from: background-task - Success: 1 | Failed: 1 | Total: 2',
    // The call that came during the pass gets a pass of its own, which sends the failed survey.
    expect.stringContaining(
      'Starting surveys sync from: messaging-force-sync - Total pending surveys: 2',
    ),
    expect.stringMatching(/Found old surveys not synced/),
    'Finished surveys sync from: messaging-force-sync - Success: 1 | Failed: 0 | Total: 1',
  ]);
});

test.each([
  ['request', 3, 3],
  ['request', 5, 5],
  ['request', 6, 6],
  ['reading of the configuration', 1, 0],
  ['reading of the configuration', 2, 1],
  ['reading of the configuration', 4, 5],
])(
  'when the account changes during %s %d, no more goes out before it is back',
  async (event, moment, stepCount) => {
    await storeTestSurvey('1', [1, 1]);
    await storeTestSurvey('2', [1]);
    let count = 0;
    const countEvent = () => {
      const client = 'other.mirvo.example';
      if (++count === moment) testHost.set('AccessInfo', 'currentAccess', { client });
      return undefined;
    };
    if (event === 'request') service.getTrouble = countEvent;
    const stopObserving = testHost.observeCalls(({ operation }) => {
      if (event !== 'request' && operation === 'getConfigs') countEvent();
    });
    await sync();
    stopObserving();
    const module = ['requestPreProcess 1', 'putPhoto'];
    const steps = ['createSurvey', ...module, ...module, 'processSurvey'];
    expect(getSteps()).toEqual(steps.slice(0, stepCount));
    expect(getLastLine()).toBe('[ERROR] - Message: The account has changed');

    testHost.reset();
    await sync();
    expect(service.processed).toHaveLength(2);
    expect(await getSurvey('1')).toMatchObject({ sentAt: expect.any(String), syncErrors: [] });
  },
);

test.each([1, 2])(
  'a network that can’t be looked up at look %d ends one pass only',
  async (look) => {
    const lookUp = jest.spyOn(network, 'getState');
    if (look === 2) lookUp.mockResolvedValueOnce(await network.getState());
    lookUp.mockRejectedValueOnce(new Error('no answer from the phone'));
    await storeTestSurvey('1', [1]);
    await sync();
    await storeTestSurvey('2', [1]);
    await sync();
    expect(service.processed).toHaveLength(2);
  },
);

test('photos that outlived the sending of their survey go, and no others', async () => {
  const uploaded = { id: 'm', index: 1, displayIndex: 1, displayType: 'SHELF', sentAt: now };
  await storeTestSurvey('sent', [2], { sentAt: now, tenant: 'other', modules: [uploaded] });
  await storeTestSurvey('marked by support', [1], { sentAt: now });
  await storeTestSurvey('waiting', [1], { tenant: 'other' });
  await storeTestSurvey('given up', [1], { deadLettered: true });
  await files.createFolder(`${FS_SURVEY_BASE_PATH}/12-k-7`);
  await sync();
  const folders = ['12-k-7', 'given up', 'marked by support', 'waiting'];
  expect((await files.list(FS_SURVEY_BASE_PATH)).sort()).toEqual(folders);
});

test('after finishing, the pass waits and belongs to the foreground', async () => {
  const pass = startSurveysSync('finish-survey', 2_000);
  setReachable(false);
  await jest.advanceTimersByTimeAsync(1_999);
  expect(getLines()).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  await pass;
  expect(getLines()).toEqual([
    '[f] [IR_SYNC] [IR_SURVEY] - [INFO] - No internet connection to start sync. Skipping - From: finish-survey',
  ]);
});
