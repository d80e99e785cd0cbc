import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { getRealm } from '@/database/getRealm';
import type { NewSurveyRecord } from '@/database/schemas/imageRecognition';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { sendEditSurveyResult } from '@/image_recognition/survey/sync/edits/sendEditSurveyResult';
import { setPassEndListener } from '@/image_recognition/survey/sync/passes';
import { startEditSurveysSync } from '@/image_recognition/survey/sync/edits/startEditSurveysSync';
import { changeBrowserPhone } from '@/platform/browserPhone';

const createdAt = '2024-03-05T14:00:00.000Z';
const now = '2024-03-10T14:07:09.120Z';

let service: RecognitionService;
/** Hears whether a later pass has to follow. */
const onPassEnd = jest.fn();
setPassEndListener(onPassEnd);

/** Stores a survey of the current account, which is processed and whose result may be corrected. */
const store = (changes: Partial<NewSurveyRecord> & { id: string }) =>
  createSurvey(
    testSurvey({
      tenant: 'demo',
      surveyPk: `pk-${changes.id}`,
      itemId: 5,
      createdAt,
      sentAt: createdAt,
      ...changes,
    }),
  );
const getSentKeys = () => service.edits.map(({ surveyPk }) => surveyPk);
const getLines = () =>
  testHost.calls
    .filter(({ module }) => module === 'Logger')
    .map(({ args }) => String(args[0]).replace('[b] [IR_SYNC] [IR_EDITING_RESULTS] - ', ''));
const getEvents = () =>
  testHost.calls.filter(({ module }) => module === 'Instana').map(({ args }) => args);
const refuse = () =>
  testNetwork.answer('POST', '/graphql', { body: { data: { editSurvey: { status: 'NOK' } } } });

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(now) });
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  irBackgroundTraceId.set('b');
  useSurveyStore.getState().setApplicationId(null);
  service = connectRecognition();
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});
afterEach(() => jest.useRealTimers());

test('corrections go out until the service takes them', async () => {
  await store({
    id: 'a',
    openEditResultAt: '2024-03-05T14:01:00.000Z',
    editAt: '2024-03-05T14:02:00.000Z',
    methodVersion: 1,
    products: [
      {
        ean: '789',
        changes: [
          { field: 'PRICE', floatListValue: [6] },
          { field: 'FACING_SHELF_CM', stringValue: '12,5' },
        ],
      },
    ],
  });

  refuse();
  await startEditSurveysSync();
  expect((await getSurvey('a'))?.sendEditAt).toBeNull();
  expect(onPassEnd).toHaveBeenLastCalledWith('corrections', false);
  expect(getLines().join()).not.toContain('successful');
  expect(getEvents()).toEqual([]);

  service = connectRecognition();
  await startEditSurveysSync();
  expect(service.edits).toMatchObject([
    {
      surveyPk: 'pk-a',
      itemId: 5,
      itemType: 'shelf',
      repliedAt: '2024-03-05T14:02:00.000Z',
      audit: true,
      methodVersion: '1',
      products: [
        {
          ean: '789',
          changes: [
            { field: 'PRICE', floatValue: 6 },
            { field: 'FACING_SHELF_CM', floatValue: 12.5 },
          ],
        },
      ],
    },
  ]);
  expect((await getSurvey('a'))?.sendEditAt).toBe(now);
  expect(getEvents()).toEqual([['ri_survey_edited_successfully', { meta: { surveyPk: 'pk-a' } }]]);

  await startEditSurveysSync();
  expect(service.edits).toHaveLength(1);
  expect(getLines().at(-1)).toBe('No edit results to sync - From: reconnection');
});

test.each([
  [
    { field: 'PRICE', floatListValue: [5.5, 7] },
    { field: 'PRICES', floatListValue: [5.5, 7] },
  ],
  [
    { field: 'PRICE', floatValue: 6 },
    { field: 'PRICE', floatValue: 6 },
  ],
  [{ field: 'FACING_PALLET_CM', stringValue: '7cm' }, { floatValue: 7 }],
  [{ field: 'FACING_PALLET_CM', stringValue: 'abc' }, { floatValue: null }],
  [{ field: 'FACING_SHELF_CM', floatValue: 3 }, { floatValue: 3 }],
  [
    { field: 'PRESENCE_TEXT', stringValue: '12,5' },
    { stringValue: '12,5', floatValue: null },
  ],
])('%j goes out as %j', async (change, sent) => {
  await store({ id: 'a', products: [{ ean: '789', changes: [change] }] });
  await startEditSurveysSync();
  expect(service.edits[0].products?.[0].changes).toMatchObject([sent]);
});

test('a pass sends what waits for this account, but not the survey that is open', async () => {
  await store({ id: 'never-edited' });
  await store({ id: 'open', applicationId: '99/1/0' });
  await store({ id: 'foreign', tenant: 'other' });
  await store({ id: 'view-only', resultLevel: 'VIEW' });
  await store({ id: 'fresh', createdAt: '2024-03-05T14:08:00.000Z' });
  useSurveyStore.getState().setApplicationId('99/1/0');
  testHost.calls.length = 0;

  await Promise.all([startEditSurveysSync('background-task'), startEditSurveysSync()]);

  expect(getSentKeys()).toEqual(['pk-never-edited', 'pk-fresh']);
  expect(service.edits[0]).toMatchObject({ audit: false, repliedAt: createdAt, products: [] });
  expect(service.edits[0]).not.toHaveProperty('methodVersion');
  const lines = getLines();
  expect(lines).toContain('[INFO] - Sync is already running');
  expect(lines.find((line) => line.startsWith('Starting'))).toContain(
    'Starting edit results sync from: background-task - Total pending edit results: 3 - Edit',
  );
  expect(lines.find((line) => line.includes('old surveys'))).toMatch(
    /Found old surveys not synced result Edition\. Total: 1\. Details: \[\s*"SurveyPK: pk-never-edited"\s*\] $/,
  );
  expect(lines.filter((line) => line.startsWith('Finished'))).toEqual([
    'Finished edit results sync from: background-task - Total send edit results: 2',
    // The call that came during the pass gets a pass of its own.
    'Finished edit results sync from: reconnection - Total send edit results: 0',
  ]);
});

test('one failure does not stop the pass, and the next pass can start', async () => {
  await store({ id: 'a' });
  await store({ id: 'b' });
  const troubles = ['error'] as const;
  let requests = 0;
  service.getTrouble = () => troubles[requests++];
  await startEditSurveysSync();
  expect(getSentKeys()).toEqual(['pk-b']);
  expect(onPassEnd).toHaveBeenLastCalledWith('corrections', true);

  testHost.set('AccessInfo', 'currentAccess', new Error('nobody is logged in'));
  await startEditSurveysSync();
  expect(getLines().at(-1)).toBe('[ERROR] - Message: nobody is logged in');
  expect(onPassEnd).toHaveBeenLastCalledWith('corrections', true);

  testHost.reset();
  changeBrowserPhone({ network: { connected: true, internetReachable: false } });
  await startEditSurveysSync();
  expect(getLines()).toEqual(['[INFO] - No internet connection to start sync. Skipping']);

  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  await startEditSurveysSync();
  expect(getSentKeys()).toEqual(['pk-b', 'pk-a']);
});

test('when the account changes, the rest waits for its own, and later passes follow', async () => {
  await store({ id: 'a' });
  await store({ id: 'b' });
  service.getTrouble = () => {
    testHost.set('AccessInfo', 'currentAccess', { client: 'other.mirvo.example' });
    return undefined;
  };
  await startEditSurveysSync();
  expect(getSentKeys()).toEqual(['pk-a']);
  expect(await getSurvey('b')).toMatchObject({ sendEditAt: null });
  expect(getLines().at(-1)).toBe('[ERROR] - Message: The account has changed');

  await store({ id: 'c', tenant: 'other' });
  onPassEnd.mockClear();
  await startEditSurveysSync();
  expect(getSentKeys()).toEqual(['pk-a', 'pk-c']);
  expect(onPassEnd.mock.calls).toEqual([['corrections', true]]);
});

test('what the service took counts as sent, even when that can not be noted', async () => {
  await store({ id: 'a' });
  const survey = (await getSurvey('a'))!;
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
  testHost.set('Instana', 'reportEvent', new Error('no agent'));

  expect(await sendEditSurveyResult(survey, now, 'background')).toBe(true);
  expect(service.edits).toMatchObject([{ repliedAt: now }]);
  expect(getLines().at(-1)).toContain('Error marking survey as sent edit for survey ID: ');
});
