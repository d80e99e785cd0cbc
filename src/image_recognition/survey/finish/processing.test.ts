import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { getRealm } from '@/database/getRealm';
import type { NewSurveyRecord, SurveyRecord } from '@/database/schemas/imageRecognition';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  irBackgroundTraceId,
  irParams,
  userParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { closeSurvey } from '@/image_recognition/survey/finish/closeSurvey';
import { CURRENT_SURVEY_EDIT_METHOD_VERSION } from '@/image_recognition/survey/finish/marks/CURRENT_SURVEY_EDIT_METHOD_VERSION';
import { markSurveyAsEdited } from '@/image_recognition/survey/finish/marks/markSurveyAsEdited';
import { markSurveyAsOpenedEditResult } from '@/image_recognition/survey/finish/marks/markSurveyAsOpenedEditResult';
import { processSurveyAndMarkAsSent } from '@/image_recognition/survey/finish/process/processSurveyAndMarkAsSent';
import { requestPreProcess } from '@/image_recognition/survey/preprocess/requestPreProcess';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { executeCreateSurveyRequest } from '@/image_recognition/survey/setup/executeCreateSurveyRequest';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { files } from '@/platform/files/files';

const folder = `${FS_SURVEY_BASE_PATH}/a`;
const now = '2024-03-05T14:07:09.120Z';
let service: RecognitionService;

beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(now) });
  changeBrowserPhone({ network: { connected: true, internetReachable: true } });
  irBackgroundTraceId.set('b');
  service = connectRecognition();
  testHost.set('AccessInfo', 'currentAccess', { client: 'acme.mirvo.example' });
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});
afterEach(() => {
  jest.useRealTimers();
  changeBrowserPhone({ os: 'android' });
});

const module = (index: number, jobPk?: string) => ({
  id: `m${index}`,
  index,
  displayIndex: 1,
  displayType: 'SHELF',
  photos: [{ filename: `${index}.jpg` }],
  jobPk,
});

async function store(changes: Partial<NewSurveyRecord>): Promise<SurveyRecord> {
  await files.createFolder(folder);
  await createSurvey(
    testSurvey({ id: 'a', surveyPk: 'acme-uid', itemId: 5, repliedAt: now, ...changes }),
  );
  return (await getSurvey('a'))!;
}

/** Stores a survey as the live validation leaves it: the service has the photos of every module. */
async function storeApproved(): Promise<SurveyRecord> {
  const survey = await store({ modules: [module(1), module(2)], headerCustomInfo: '{"a":"1"}' });
  await executeCreateSurveyRequest(testSurvey({ id: 'a' }));
  for (const each of survey.modules) {
    const job = await requestPreProcess({ survey, module: each, surveyPk: 'acme-uid' });
    if (job.kind !== 'PreProcessResult.Success') throw new Error(job.kind);
    await service.putPhoto(job.data.urls[0], new Uint8Array([each.index]));
  }
  return (await getSurvey('a'))!;
}

async function process(survey: SurveyRecord): Promise<boolean> {
  const processing = processSurveyAndMarkAsSent(survey);
  await jest.advanceTimersByTimeAsync(20_000);
  return processing;
}

const answer = (data: unknown) => testNetwork.answer('POST', '/graphql', { body: { data } });
const getLines = () =>
  testHost.calls.filter(({ module: name }) => name === 'Logger').map(({ args }) => String(args[0]));
const getEvents = () =>
  testHost.calls.filter(({ module: name }) => name === 'Instana').map(({ args }) => args);

test('an approved survey is processed at once, marked as sent, and its photos go', async () => {
  testHost.set('Instana', 'reportEvent', new Error('no agent'));
  const survey = await storeApproved();
  expect(await process(survey)).toBe(true);

  const [first, second] = survey.modules;
  expect(service.processed).toEqual([
    {
      surveyPk: 'acme-uid',
      itemId: 5,
      itemType: 'shelf',
      appVersion: '',
      resultLevel: 'EDIT',
      repliedAt: now,
      headerCustomInfo: '{"a":"1"}',
      groupCustomInfo: null,
      background: false,
      jobSequence: [
        { jobPk: first.jobPk, display: 1, module: 1 },
        { jobPk: second.jobPk, display: 1, module: 2 },
      ],
    },
  ]);
  const stored = await getSurvey('a');
  expect(stored).toMatchObject({ sentAt: now, modules: [{ sentAt: now }, { sentAt: now }] });
  expect(await files.getInfo(folder)).toBeFalsy();
  expect(getEvents()).toEqual([
    ['ri_survey_processed_successfully', { meta: { surveyPk: 'acme-uid' } }],
  ]);
});

test('a survey whose answer was lost is processed once, and sent when its result is there', async () => {
  const survey = await storeApproved();
  const troubles = ['answer lost'] as const;
  let requests = 0;
  service.getTrouble = () => troubles[requests++];
  service.analysisMs = 60_000;

  expect(await process(survey)).toBe(false);
  expect(await getSurvey('a')).toMatchObject({ sentAt: null });
  expect(await files.getInfo(folder)).toBeTruthy();

  await jest.advanceTimersByTimeAsync(60_000);
  expect(await process(survey)).toBe(true);
  expect(service.processed).toHaveLength(1);
  expect((await getSurvey('a'))?.sentAt).not.toBeNull();
});

test.each([
  ['OK', 'EDIT', true],
  ['CHECK_SURVEY', 'VALID', true],
  ['CHECK_SURVEY', 'VIEW', true],
  ['CHECK_SURVEY', 'EDIT', false],
  ['MISSING_PHOTOS', 'VALID', false],
  [undefined, 'VALID', false],
])('status %s on a survey of level %s: %s', async (status, resultLevel, isProcessed) => {
  answer({ processSurvey: { status: status ?? null } });
  const survey = await store({ resultLevel, modules: [module(1, 'j')] });
  expect(await process(survey)).toBe(isProcessed);
  expect((await getSurvey('a'))?.sentAt !== null).toBe(isProcessed);
});

test.each([
  ['a module has no job', 'pk', [module(1, 'j1'), module(2), module(3, 'j3')]],
  ['it has no key', null, [module(1, 'j1')]],
  ['it has no modules', 'pk', []],
])('the service is not asked for a survey when %s', async (_, surveyPk, modules) => {
  expect(await process(await store({ surveyPk, modules }))).toBe(false);
  expect(service.calls).toEqual([]);
  expect((await getSurvey('a'))?.modules.map(({ sentAt }) => sentAt)).toEqual(
    modules.map(({ jobPk }) => (jobPk ? now : null)),
  );
  expect(getLines().at(-1)).toContain('[ERROR] - Invalid survey parameters - SurveyPK: ');
  const nameless = getLines().filter((line) => line.includes('Module with no jobPk'));
  expect(nameless).toHaveLength(modules.filter(({ jobPk }) => !jobPk).length);
});

test.each([
  ['android', 'pt-BR', 'pk', 'pk', 'pt'],
  ['ios', 'pt-BR', null, 'acme-uid', 'pt'],
  ['ios', 'pt', 'pk', 'pk', 'en'],
] as const)('on %s with "%s" and key %s the host gets %s in %s', async (...row) => {
  const [os, locale, surveyPk, integrationId, languageCode] = row;
  changeBrowserPhone({ os });
  userParams.set({ locale });
  irParams.set({ surveyKey: 'k', id_field: 7, groupId: 5, groupType: 2 } as IRParams);
  const photos = [{ filename: '1' }, { filename: '2' }, { filename: '3' }];
  const modules = [1, 2].map((index) => ({ ...module(index), photos }));
  const { setApplicationId, setCurrentPersistedSurvey } = useSurveyStore.getState();
  setCurrentPersistedSurvey(await store({ surveyPk, modules }));
  setApplicationId('12/7/5');
  testHost.calls.length = 0;

  closeSurvey();
  expect(testHost.calls.filter(({ module: name }) => name !== 'Logger')).toEqual([
    {
      module: 'ImageRecognitionModule',
      operation: 'finishWithResult',
      args: [
        { key: 'k', idField: 7, itemId: 5, itemType: 2, integrationId, imageCount: 2 },
        languageCode,
      ],
    },
    ...(os === 'ios' ? [{ module: 'NativeNavigation', operation: 'closeScreen', args: [] }] : []),
  ]);
  expect(useSurveyStore.getState().applicationId).toBeNull();

  // A host that writes ids as texts gets texts back.
  irParams.set({ ...irParams.get()!, hostIds: { id_field: '7', groupId: '05' } });
  closeSurvey();
  const { args } = testHost.calls.findLast(({ operation }) => operation === 'finishWithResult')!;
  expect(args[0]).toMatchObject({ idField: '7', itemId: '05' });
});

test('without parameters or a survey the host gets nothing', () => {
  useSurveyStore.getState().setCurrentPersistedSurvey(null);
  irParams.set({ surveyKey: 'k' } as IRParams);
  expect(closeSurvey).toThrow('[IllegalState] No current survey found on closeSurvey');
  irParams.set(null);
  expect(closeSurvey).toThrow('[IllegalState] No params found on closeSurvey');
  expect(testHost.calls.filter(({ operation }) => operation === 'finishWithResult')).toEqual([]);
});

test('opening and correcting the result are stamped on the survey, if there is one', async () => {
  await store({});
  await markSurveyAsOpenedEditResult('a', 'pk', CURRENT_SURVEY_EDIT_METHOD_VERSION);
  expect(await markSurveyAsEdited('a', 'pk')).toBe(now);
  expect(await getSurvey('a')).toMatchObject({
    openEditResultAt: now,
    methodVersion: 1,
    editAt: now,
  });

  expect(await markSurveyAsEdited('missing', 'pk')).toBeUndefined();
  expect(getLines().at(-1)).toContain('[ERROR] - Error marking survey as edited - SurveyPK: ');
});
