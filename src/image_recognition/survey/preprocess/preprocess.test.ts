import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { getRealm } from '@/database/getRealm';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { requestJobPkWithUrls } from '@/image_recognition/survey/preprocess/requestJobPkWithUrls';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { executeCreateSurveyRequest } from '@/image_recognition/survey/setup/executeCreateSurveyRequest';

const surveyPk = 'acme-uid';
let service: RecognitionService;

beforeEach(async () => {
  jest.useFakeTimers();
  irBackgroundTraceId.set('b');
  service = connectRecognition();
  testHost.set('AccessInfo', 'currentAccess', { client: 'acme.mirvo.example' });
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});
afterEach(() => jest.useRealTimers());

async function storeModule(displayType = 'SHELF', jobPk?: string) {
  const photos = [{ filename: '1.jpg' }, { filename: '2.jpg' }];
  const tags = ['LENS_NORMAL'];
  const module = { id: 'm', index: 1, displayIndex: 1, displayType, photos, tags, jobPk };
  await createSurvey(testSurvey({ id: 'a', surveyPk, itemId: 5, modules: [module] }));
}

/** Asks for the module's job as a sync pass does. */
async function request() {
  const survey = (await getSurvey('a'))!;
  return requestJobPkWithUrls(survey, surveyPk, survey.modules[0], 'background');
}

const answer = (operation: string, data: unknown) =>
  testNetwork.answer('POST', '/graphql', { body: { data: { [operation]: data } } });
const getStoredJob = async () => (await getSurvey('a'))?.modules[0].jobPk;
const getErrorLines = () =>
  testHost.calls.map(({ args }) => String(args[0])).filter((line) => line.includes('[ERROR]'));

test('a module gets one job; later passes renew its addresses until it has its photos', async () => {
  await storeModule();
  await executeCreateSurveyRequest(testSurvey({ id: 'a' }));
  service.calls.length = 0;

  const opened = await request();
  const jobPk = await getStoredJob();
  const renewed = await request();
  const urls = [expect.stringContaining('/1.jpg?'), expect.stringContaining('/2.jpg?')];
  const success = {
    kind: 'PreProcessResult.Success',
    data: { jobPk, urls, hasAlreadySent: false },
  };
  expect([opened, renewed]).toEqual([success, success]);
  expect(service.calls).toEqual([
    {
      operation: 'requestPreProcess',
      variables: { images: 2, itemId: 5, itemType: 'shelf', surveyPk, tags: ['LENS_NORMAL'] },
    },
    { operation: 'requestPreProcessLinks', variables: { surveyPk, jobPk } },
  ]);

  const addresses = 'data' in renewed ? renewed.data.urls : [];
  for (const address of addresses) await service.putPhoto(address, new Uint8Array([1]));
  expect(await request()).toEqual({ kind: 'PreProcessResult.SurveyModuleAlreadySent' });
  expect(await getStoredJob()).toBe(jobPk);
});

test('the service is told of a chest freezer', async () => {
  await storeModule('HORIZONTAL_FREEZER');
  await request();
  expect(service.calls).toMatchObject([{ variables: { displayType: 'HORIZONTAL_FREEZER' } }]);
});

const imagesUrl = ['https://photos.example/1.jpg?signature=secret'];

test.each([
  [{ status: 'SURVEY_ITEM_FINISHED', jobPk: 'j', imagesUrl }, 'SurveyAlreadySent', 0],
  [null, 'PRE_PROCESS_ERROR', 0],
  [{ imagesUrl }, 'PRE_PROCESS_INVALID_RESPONSE', 1],
  [{ jobPk: 'j', imagesUrl: [] }, 'PRE_PROCESS_INVALID_RESPONSE', 1],
])('a new job answered with %j is %s and is not stored', async (job, outcome, errorLines) => {
  await storeModule();
  answer('requestPreProcess', job);
  expect(JSON.stringify(await request())).toContain(outcome);
  expect(await getStoredJob()).toBeNull();
  expect(getErrorLines()).toHaveLength(errorLines);
  expect(getErrorLines().join()).not.toContain('signature');
});

test.each([
  [{ status: 'NEW', imagesUrl: [] }, 'SEND_IMAGE_RENEW_LINKS_EMPTY'],
  [null, 'SEND_IMAGE_RENEW_LINKS_EMPTY'],
])('a renewal answered with %j is %s', async (links, type) => {
  await storeModule('SHELF', 'j');
  answer('requestPreProcessLinks', links);
  expect(await request()).toEqual({ kind: 'SendModule.Error', type });
  expect(await getStoredJob()).toBe('j');
});

test.each([
  [undefined, 'PRE_PROCESS_ERROR'],
  ['j', 'SEND_IMAGE_RENEW_LINKS'],
])('with the job %s a failed request is %s', async (jobPk, type) => {
  await storeModule('SHELF', jobPk);
  service.getTrouble = () => 'error';
  expect(await request()).toEqual({ kind: 'SendModule.Error', type });
  expect(getErrorLines().at(-1)).toContain('told to fail');
});
