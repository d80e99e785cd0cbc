import { testHost } from '@demo/host/testHost';
import { getRealm } from '@/database/getRealm';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { abortAllRequests } from '@/image_recognition/state/foreground/apolloFetch';
import {
  getAllUnsentSurveys,
  getSurvey,
} from '@/image_recognition/survey/repository/surveyQueries';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { handleSyncErrorAndDeadLetter } from '@/image_recognition/survey/sync/handleSyncErrorAndDeadLetter';
import { watchConnection } from '@/image_recognition/survey/sync/watchConnection';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { network } from '@/platform/network/network';

const now = '2024-03-05T14:07:09.120Z';
const oldErrors = (count: number) => Array(count).fill({ message: 'old', createdAt: now });

const fail = (id: string, error: string) => handleSyncErrorAndDeadLetter(id, error, 'background');
const getCalls = (module: string) =>
  testHost.calls.filter((call) => call.module === module).map(({ args }) => args);
const getLines = () =>
  getCalls('Logger').map(([line]) =>
    String(line).replace('[b] [IR_SYNC] [IR_SYNC_ERROR_HANDLING] - ', ''),
  );

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(now) });
  irBackgroundTraceId.set('b');
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});

test('the ninth error leaves the survey waiting, the tenth gives it up', async () => {
  await createSurvey(testSurvey({ id: 'a', surveyPk: 'pk', syncErrors: oldErrors(8) }));

  await fail('a', 'PRE_PROCESS_ERROR');
  expect(await getAllUnsentSurveys()).toHaveLength(1);
  expect(getCalls('Instana')).toEqual([]);

  await fail('a', 'SEND_MODULE_IMAGE_ERROR');
  await fail('a', 'once more');
  expect(await getAllUnsentSurveys()).toEqual([]);
  expect(await getSurvey('a')).toMatchObject({
    deadLettered: true,
    deadLetteredAt: now,
    syncErrors: [
      ...oldErrors(8),
      { message: 'PRE_PROCESS_ERROR', createdAt: now },
      { message: 'SEND_MODULE_IMAGE_ERROR', createdAt: now },
    ],
  });
  expect(getCalls('Instana')).toEqual([
    ['ri_survey_dead_lettered', { meta: { surveyId: 'a', surveyPk: 'pk' } }],
  ]);
  expect(getLines()).toEqual([
    '[INFO] - Adding sync error for SurveyID: a. Existing errors: 8',
    '[INFO] - Finished processing sync error for SurveyID: a',
    '[INFO] - Adding sync error for SurveyID: a. Existing errors: 9',
    '[ERROR] - Dead lettering Survey ID: a | SurveyPK: pk',
    '[INFO] - Finished processing sync error for SurveyID: a',
    '[INFO] - Survey with ID: a is already dead lettered',
    '[INFO] - Finished processing sync error for SurveyID: a',
  ]);
});

test('a revived survey is given up at its next error, also without a key', async () => {
  await createSurvey(testSurvey({ id: 'a', deadLettered: false, syncErrors: oldErrors(12) }));
  await fail('a', 'PRE_PROCESS_ERROR');
  expect(await getSurvey('a')).toMatchObject({ deadLettered: true });
  expect(getCalls('Instana')).toEqual([
    ['ri_survey_dead_lettered', { meta: { surveyId: 'a', surveyPk: 'N/A' } }],
  ]);
});

test('what can not be recorded ends with its line, never with a failure', async () => {
  await createSurvey(testSurvey({ id: 'a', syncErrors: oldErrors(9) }));
  testHost.set('Instana', 'reportEvent', new Error('no agent'));

  await fail('a', '');
  await fail('x', 'PRE_PROCESS_ERROR');
  await fail('a', 'PRE_PROCESS_ERROR');

  expect(getLines()).toEqual([
    '[ERROR] - Invalid input: surveyId or error is missing',
    '[ERROR] - Survey with ID: x not found',
    '[INFO] - Finished processing sync error for SurveyID: x',
    '[INFO] - Adding sync error for SurveyID: a. Existing errors: 9',
    expect.stringContaining('Dead lettering Survey ID: a'),
    '[ERROR] - Exception handling sync error for SurveyID: a - no agent',
    '[INFO] - Finished processing sync error for SurveyID: a',
  ]);
});

describe('a connection that is watched', () => {
  const setReachable = (internetReachable: boolean | null) =>
    changeBrowserPhone({ network: { connected: true, internetReachable } });

  beforeEach(() => setReachable(true));

  test.each([
    ['holds', () => {}, false],
    ['is not tested yet', () => setReachable(null), false],
    ['is gone', () => setReachable(false), true],
    [
      'turns out to be gone only when asked',
      () =>
        jest
          .spyOn(network, 'getState')
          .mockResolvedValueOnce({ connected: true, internetReachable: false, type: 'wifi' }),
      true,
    ],
    ['was gone for a moment', () => [false, true].forEach(setReachable), true],
    ['was given up with all requests', abortAllRequests, true],
  ])('%s', async (_, happen, wasCut) => {
    const connection = watchConnection();
    happen();
    expect(await connection.wasCut()).toBe(wasCut);
    connection.stop();
  });

  test('what happened before or after does not matter', async () => {
    setReachable(false);
    abortAllRequests();
    setReachable(true);
    const connection = watchConnection();
    connection.stop();
    [false, true].forEach(setReachable);
    expect(await connection.wasCut()).toBe(false);
  });
});
