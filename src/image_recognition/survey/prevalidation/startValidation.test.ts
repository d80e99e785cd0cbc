import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  cameraPhotoModules,
  currentSurveyPk,
  irBackgroundTraceId,
  irParams,
  workForegroundAbortControllerSignal,
} from '@/image_recognition/state/signals/sessionSignals';
import {
  readTestPhoto,
  removeTestPhotos,
  takeTestPhoto,
} from '@/image_recognition/survey/photos/testPhotos';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { executeCreateSurveyRequest } from '@/image_recognition/survey/setup/executeCreateSurveyRequest';
import { startValidation } from '@/image_recognition/survey/prevalidation/startValidation';
import { updateSignalModule } from '@/image_recognition/survey/prevalidation/updateSignalModule';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';

const surveyPk = 'acme-uid';
let service: RecognitionService;
let foreground: AbortController;

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask'] });
  service = connectRecognition();
  await executeCreateSurveyRequest(testSurvey({ id: 'a' }));
  service.calls.length = 0;
  testHost.reset();
  foreground = new AbortController();
  workForegroundAbortControllerSignal.set(foreground);
  irBackgroundTraceId.set('t');
  currentSurveyPk.set(surveyPk);
  irParams.set({ groupId: 5, groupTypeText: 'shelf' } as IRParams);
});
afterEach(async () => {
  cameraPhotoModules.set([]);
  await removeTestPhotos();
  jest.useRealTimers();
});

async function capture(id: string, photos: number, changes?: Partial<CapturedModule>) {
  const uris = Array.from({ length: photos }, (_, index) => takeTestPhoto(`${id}${index + 1}`));
  const module: CapturedModule = {
    id,
    protocol: 'INSUFFICIENT',
    displayType: 'SHELF',
    photos: (await Promise.all(uris)).map((uri) => ({ uri })),
    validationStatus: 'NOT_PROCESSED',
    tags: ['LENS_NORMAL'],
    ...changes,
  };
  cameraPhotoModules.set([...cameraPhotoModules.get(), module]);
  return module;
}
const pass = () => jest.advanceTimersByTimeAsync(10);
/** Starts a validation and waits for all of its passes. */
async function validate() {
  void startValidation();
  while (validationMarks.isValidationRunning) await pass();
  await pass();
}
const getLines = () =>
  testHost.calls
    .filter(({ operation }) => operation === 'audit')
    .map(({ args }) => String(args[0]))
    .filter((line) => line.startsWith('[t] [IR_PHOTO_VALIDATION] - '))
    .map((line) => line.replace('[t] [IR_PHOTO_VALIDATION] - ', ''));
const countUploadErrors = () =>
  testHost.calls.filter(({ args }) => args[0] === 'RI.PhotoUploadError.Mobile').length;

test('modules go out one by one, and each with all of its photos waits for its verdict', async () => {
  const shelf = await capture('shelf', 2, { metadata: { cameraLensType: '1' as never } });
  const freezer = await capture('freezer', 1, { displayType: 'HORIZONTAL_FREEZER' });
  await capture('done', 1, { validationStatus: 'APPROVED' });
  service.getTrouble = (operation) => (operation === 'putPhoto' ? 50 : undefined);
  const seen: string[] = [];
  const stop = cameraPhotoModules.subscribe(([first]) => seen.push(first.validationStatus));
  await validate();
  stop();

  const item = { itemId: 5, itemType: 'shelf', surveyPk, tags: ['LENS_NORMAL'] };
  expect(service.calls).toEqual([
    { operation: 'requestPreProcess', variables: { ...item, images: 2 } },
    { operation: 'putPhoto', variables: { jobPk: shelf.jobPk, photo: 1 } },
    { operation: 'putPhoto', variables: { jobPk: shelf.jobPk, photo: 2 } },
    {
      operation: 'requestPreProcess',
      variables: { ...item, images: 1, displayType: 'HORIZONTAL_FREEZER' },
    },
    { operation: 'putPhoto', variables: { jobPk: freezer.jobPk, photo: 1 } },
  ]);
  const sent = service.getPhotos(shelf.jobPk!).map((photo) => new TextDecoder().decode(photo));
  expect(sent).toEqual(await Promise.all(shelf.photos.map(({ uri }) => readTestPhoto(uri))));

  expect(shelf).toMatchObject({
    validationStatus: 'PROCESSING',
    metadata: { cameraLensType: '1', startedValidationTime: expect.any(Number) },
  });
  expect(seen[0]).toBe('UPLOADING');
  expect(seen.at(-1)).toBe('PROCESSING');
  expect(getLines().at(-1)).toBe(
    `No modules to send to validation for survey: ${surveyPk} - attempt: 2`,
  );
});

test.each([1, 3])('a module whose photo %i fails is no success; the others go out', async (bad) => {
  const module = await capture('m', 3);
  testNetwork.answer('PUT', '/photos/', ({ url, body }) =>
    url.includes(`/${bad}.jpg`) ? { status: 403 } : service.putPhoto(url, body as Uint8Array),
  );
  await validate();

  expect(module.validationStatus).toBe('UPLOAD_ERROR');
  expect(cameraPhotoModules.get()).toEqual([module]);
  const jobs = service.calls.filter(({ operation }) => operation === 'requestPreProcess');
  expect(jobs).toHaveLength(3);
  expect(service.calls).toHaveLength(3 + 3 * 2);
  expect(countUploadErrors()).toBe(3);
  expect(getLines().at(-1)).toBe('[ERROR] - Max attempts reached. Stopping validation');
  expect(validationMarks.isValidationRunning).toBe(false);
});

const addresses = [1, 2, 3].map((photo) => `https://photos.example/${photo}.jpg?signature=secret`);
test.each([
  ['an address too few', { jobPk: 'new', imagesUrl: addresses.slice(0, 1) }, 'UPLOAD_ERROR', 3],
  ['no address at all', { jobPk: 'new', imagesUrl: [] }, 'UPLOAD_ERROR', 0],
  ['an address too many', { jobPk: 'new', imagesUrl: addresses }, 'NOT_PROCESSED', 0],
  ['no list', { jobPk: 'new', status: 'SURVEY_ITEM_FINISHED' }, 'NOT_PROCESSED', 0],
  ['no key', { imagesUrl: addresses.slice(0, 2) }, 'NOT_PROCESSED', 0],
  ['no job', null, 'NOT_PROCESSED', 0],
])('a job with %s leaves a module to be sent again', async (_, job, status, uploads) => {
  const module = await capture('m', 2, { jobPk: 'old' });
  testNetwork.answer('POST', '/graphql', { body: { data: { requestPreProcess: job } } });
  testNetwork.answer('PUT', 'photos.example', { status: 200 });
  await validate();

  expect(module.validationStatus).toBe(status);
  expect(module.jobPk).toBe(status === 'UPLOAD_ERROR' ? 'new' : 'old');
  expect(testNetwork.requests.filter(({ method }) => method === 'PUT')).toHaveLength(uploads);
  expect(getLines().join()).toContain(
    status === 'UPLOAD_ERROR' ? 'and serverUrl undefined is invalid' : 'requestPreProcess',
  );
  expect(getLines().join()).not.toContain('secret');
});

test('leaving image recognition stops a pass at once', async () => {
  const first = await capture('a', 2);
  const second = await capture('b', 1);
  testNetwork.answer('PUT', '/photos/', () => new Promise(() => {}));
  void startValidation();
  while (testNetwork.requests.at(-1)?.method !== 'PUT') await pass();
  expect(first.validationStatus).toBe('UPLOADING');
  foreground.abort();
  while (validationMarks.isValidationRunning) await pass();

  expect(first.validationStatus).toBe('UPLOAD_ERROR');
  expect(second.validationStatus).toBe('NOT_PROCESSED');
  expect(testNetwork.requests.filter(({ method }) => method === 'PUT')).toHaveLength(1);
  expect(getLines().at(-1)).toBe(`Validation process aborted for survey: ${surveyPk} - attempt: 2`);
  expect(validationMarks.isValidationRunning).toBe(false);
});

test('a module that is deleted while another one is sent stays here', async () => {
  const module = await capture('m', 1);
  await capture('deleted', 1);
  service.getTrouble = () => void cameraPhotoModules.set([module]);
  await validate();
  expect(service.calls).toHaveLength(2);
  expect(countUploadErrors()).toBe(0);
});

test('only one pass runs, and none without a survey key', async () => {
  await capture('m', 1);
  void startValidation();
  await validate();
  expect(getLines()).toContain(
    `Survey validation already running. Skipping validation for survey: ${surveyPk} - attempt: 1`,
  );
  expect(service.calls).toHaveLength(2);

  currentSurveyPk.set(null);
  await capture('n', 1);
  await validate();
  expect(service.calls).toHaveLength(2);
  expect(getLines().at(-1)).toContain('No SurveyPK found for validation attempt: 1');
});

test('a pass that breaks does not block the next one', async () => {
  cameraPhotoModules.set([null as never]);
  await validate();
  expect(getLines().at(-1)).toContain('[ERROR] - Error on executeValidationForModule - ');
  expect(validationMarks.isValidationRunning).toBe(false);
});

test('modules changed together all show, and a deleted one does not come back', async () => {
  const modules = [await capture('a', 0), await capture('b', 0), await capture('c', 0)];
  modules.forEach((module) => updateSignalModule({ ...module, validationStatus: 'UPLOAD_ERROR' }));
  cameraPhotoModules.set(modules.slice(0, 2));
  await jest.runAllTimersAsync();
  expect(cameraPhotoModules.get()).toEqual([
    { ...modules[0], validationStatus: 'UPLOAD_ERROR' },
    { ...modules[1], validationStatus: 'UPLOAD_ERROR' },
  ]);
});
