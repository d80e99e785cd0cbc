import { testHost } from '@demo/host/testHost';
import { getRealm } from '@/database/getRealm';
import { ImageRecognitionSurveySchemaName } from '@/database/schemas/imageRecognition';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { testParams } from '@/image_recognition/state/records/testParams';
import type { UserParams } from '@/image_recognition/state/records/UserParams';
import {
  currentSurveyPk,
  irBackgroundTraceId,
  irParams,
  userParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { finishSurvey } from '@/image_recognition/survey/finish/finishSurvey';
import { getSurveyCompletionStatus } from '@/image_recognition/survey/finish/getSurveyCompletionStatus';
import { parseCustomInfo } from '@/image_recognition/survey/finish/parseCustomInfo';
import { savePictures } from '@/image_recognition/survey/photos/savePictures';
import {
  readTestPhoto,
  removeTestPhotos,
  takeTestPhoto,
} from '@/image_recognition/survey/photos/testPhotos';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { guardFileChanges } from '@/platform/files/fileChangeGuard';

const createdAt = new Date('2024-03-05T14:07:09.120Z');

let modules: CapturedModule[];

beforeEach(async () => {
  irBackgroundTraceId.set('b');
  irParams.set(testParams);
  userParams.set({ canEditResults: [3] });
  currentSurveyPk.set(null);
  useSurveyStore.getState().setCurrentSurveyUid('u1');
  await removeTestPhotos();
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
  modules = [await capture(1, 'a', 'b'), await capture(2, 'c', 'd', 'e')];
});
afterEach(() => guardFileChanges());

async function capture(moduleIndex: number, ...names: string[]): Promise<CapturedModule> {
  const uris = [];
  for (const name of names) uris.push(await takeTestPhoto(name));
  const saved = await savePictures({
    uris,
    mode: 'INSUFFICIENT',
    displayIndex: moduleIndex,
    groupIndex: moduleIndex,
  });
  return {
    id: `m${moduleIndex}`,
    protocol: 'INSUFFICIENT',
    displayType: 'SHELF',
    photos: saved.map(({ destinationPath }) => ({ uri: destinationPath })),
    validationStatus: 'APPROVED',
    tags: [],
    moduleIndex,
    jobPk: moduleIndex === 1 ? 'j1' : undefined,
  };
}

const finish = () => finishSurvey({ modules, createdAt });
const readCaptured = () =>
  Promise.all(modules.flatMap(({ photos }) => photos.map(({ uri }) => readTestPhoto(uri))));
const countRecords = async () =>
  (await getRealm()).objects(ImageRecognitionSurveySchemaName).length;
const ALL = ['a', 'b', 'c', 'd', 'e'];

test('a finished survey is stored whole and becomes the current one', async () => {
  currentSurveyPk.set('pk');
  const { status, survey } = await finish();
  expect(status).toBe('RESULT_EDITION');
  expect(useSurveyStore.getState().currentPersistedSurvey).toBe(survey);

  const stored = (await getSurvey(survey.id))!;
  expect(stored).toEqual(survey);
  expect(stored).toMatchObject({
    applicationId: '12/7/5',
    surveyPk: 'pk',
    surveyUid: 'u1',
    appVersion: '',
    posId: 70,
    itemId: 5,
    itemType: 'CATEGORY',
    headerCustomInfo: null,
    resultLevel: 'EDIT',
    createdAt: '2024-03-05T14:07:09.120Z',
    repliedAt: '2024-03-05T14:07:09.120Z',
    sentAt: null,
    modules: [
      { id: 'm1', index: 1, displayIndex: 1, displayType: 'SHELF', jobPk: 'j1' },
      { id: 'm2', index: 2, displayIndex: 1, displayType: 'SHELF', jobPk: null },
    ],
  });
  const photos = stored.modules.map((module) =>
    Promise.all(
      module.photos.map(({ filename }) =>
        readTestPhoto(`${FS_SURVEY_BASE_PATH}/${survey.id}/${filename}`),
      ),
    ),
  );
  expect(await Promise.all(photos)).toEqual([ALL.slice(0, 2), ALL.slice(2)]);
});

test('when the third of five photos cannot be stored nothing is, and the next attempt succeeds', async () => {
  let moves = 0;
  guardFileChanges(({ operation }) => {
    if (operation === 'move' && ++moves === 3) throw new Error('locked');
  });
  await expect(finish()).rejects.toThrow('locked');
  expect(await countRecords()).toBe(0);
  expect(await readCaptured()).toEqual(ALL);

  const { survey } = await finish();
  expect(survey.modules.map(({ photos }) => photos.length)).toEqual([2, 3]);
  expect(await countRecords()).toBe(1);
});

test.each([
  ['the store refuses the record', { ...testParams, tenant: undefined }, createdAt],
  ['the record cannot be made', testParams, new Date(NaN)],
])('when %s the survey is not finished', async (_, opened, moment) => {
  irParams.set(opened as IRParams);
  await expect(finishSurvey({ modules, createdAt: moment })).rejects.toThrow(
    "{\n      application_id: 12/7/5,\n      error: 'Error while finishing survey'\n  }",
  );
  expect(await countRecords()).toBe(0);
  expect(await readCaptured()).toEqual(ALL);
  expect(testHost.calls.map(({ args }) => args[0])).toContainEqual(
    expect.stringMatching(
      /\[ERROR\] - Error while finishing surveyId .* - Application id: 12\/7\/5$/,
    ),
  );
});

test('a survey that another one replaces while it finishes keeps its own uid', async () => {
  const finishing = finish();
  useSurveyStore.getState().setCurrentSurveyUid('u2');
  irParams.set(null);
  expect((await finishing).survey.surveyUid).toBe('u1');
  await expect(finish()).rejects.toThrow('[IllegalState] No params found');
});

const byProfile = { formsToOpenResultsByProfile: [3] };
test.each<[UserParams | null, string[], string, string]>([
  [{}, ['APPROVED'], 'VALID', 'BACK_TO_MIRVO'],
  [null, ['APPROVED'], 'VALID', 'BACK_TO_MIRVO'],
  [{ canEditResults: [3], canViewResults: [3] }, ['APPROVED'], 'EDIT', 'RESULT_EDITION'],
  [{ canEditResults: [3] }, ['APPROVED', 'PROCESSING'], 'EDIT', 'BACK_TO_MIRVO'],
  [{ canEditResults: [4], canViewResults: [3] }, ['APPROVED'], 'VIEW', 'RESULT_VISUALIZATION'],
  [{ ...byProfile, isViewResultsEnabled: true }, ['APPROVED'], 'VIEW', 'RESULT_VISUALIZATION'],
  [{ ...byProfile, isEditResultsEnabled: true }, ['APPROVED'], 'EDIT', 'RESULT_EDITION'],
  [
    { isEditResultsEnabled: true, isViewResultsEnabled: true },
    ['APPROVED'],
    'VALID',
    'BACK_TO_MIRVO',
  ],
  [byProfile, ['APPROVED'], 'VALID', 'BACK_TO_MIRVO'],
])('with %j and %j: %s, %s', (rights, statuses, resultLevel, finishSurveyStatus) => {
  userParams.set(rights);
  const validated = statuses.map((validationStatus) => ({ validationStatus }) as CapturedModule);
  expect(getSurveyCompletionStatus({ modules: validated })).toEqual({
    resultLevel,
    finishSurveyStatus,
  });
});

const header = (fieldKey: string, value: string) => ({ type: 'headerCustomInfo', fieldKey, value });
const group = (fieldKey: string, value: string, itemId?: number) => ({
  type: 'groupCustomInfo',
  fieldKey,
  value,
  itemId,
});
test.each([
  ['', null, null],
  ['[]', '{}', '{}'],
  [
    JSON.stringify([header('a', '1'), header('b', '2'), header('a', '3')]),
    '{"a":"3","b":"2"}',
    '{}',
  ],
  [JSON.stringify([group('a', '1', 5), group('a', '2', 6)]), '{}', '{"a":{"5":"1","6":"2"}}'],
  [JSON.stringify([header('a', '1'), group('b', '2')]), null, null],
  ['no JSON', null, null],
])('the custom information %s', (text, headerCustomInfo, groupCustomInfo) => {
  expect(parseCustomInfo(text)).toEqual({ headerCustomInfo, groupCustomInfo });
});
