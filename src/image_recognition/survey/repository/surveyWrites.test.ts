import { testHost } from '@demo/host/testHost';
import { getRealm } from '@/database/getRealm';
import {
  irBackgroundTraceId,
  isSurveyPkMocked,
} from '@/image_recognition/state/signals/sessionSignals';
import {
  correctSurvey,
  waitForCorrections,
} from '@/image_recognition/survey/repository/corrections';
import {
  markSurveyAsEdited,
  markSurveyAsOpenedEditResult,
  markSurveyAsSentEdit,
} from '@/image_recognition/survey/repository/editResultWrites';
import {
  markModuleAsSent,
  setModuleJobPk,
  updateModule,
} from '@/image_recognition/survey/repository/moduleWrites';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import {
  addSurveySyncError,
  createSurvey,
  markSurveyAsSent,
  setSurveyDeadLettered,
  updateSurveyById,
  updateSurveyPk,
} from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';

let mockDevMode = false;
jest.mock('@/services/isDevMode', () => ({
  get isDevMode() {
    return mockDevMode;
  },
}));

const at = '2024-03-05T14:07:09.120Z';
const syncError = { message: 'PRE_PROCESS_ERROR', createdAt: at };
const module = (id: string) => ({ id, index: 1, displayIndex: 1, displayType: 'SHELF' });
const getLines = () => testHost.calls.map(({ args }) => args[0]);

beforeEach(async () => {
  irBackgroundTraceId.set('b');
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
  await createSurvey(testSurvey({ id: 'a', modules: [module('m1'), module('m2')] }));
});

test('a survey is stored once, and only when it is complete', async () => {
  expect(await createSurvey(testSurvey({ id: 'a', userName: 'eva' }))).toBe(false);
  expect(await createSurvey({} as never)).toBe(false);

  expect(await getSurvey('a')).toMatchObject({ userName: 'ana' });
  expect(getLines()).toEqual([
    expect.stringMatching(/\[ERROR\] - Error on saving survey - SurveyID: a - Error: ./),
    expect.stringMatching(/\[ERROR\] - Error on saving survey - SurveyID: undefined - Error: ./),
  ]);
});

test('each write changes its own fields', async () => {
  jest.useFakeTimers({ now: new Date(at) });
  const results = [
    await updateSurveyPk({ id: 'a', surveyPk: 'pk' }),
    await markSurveyAsSent({ id: 'a', sentAt: at }),
    await updateSurveyById('a', { posId: 9, itemId: 4 }),
    await addSurveySyncError('a', syncError),
    await setSurveyDeadLettered('a'),
    await markSurveyAsOpenedEditResult({ id: 'a', openEditResultAt: at, methodVersion: 2 }),
    await markSurveyAsEdited({ id: 'a', editAt: at }),
    await markSurveyAsSentEdit({ id: 'a', sendEditAt: at, traceContext: 'background' }),
  ];
  jest.useRealTimers();

  expect(results).toEqual(results.map(() => true));
  expect(await getSurvey('a')).toMatchObject({
    ...testSurvey({ id: 'a', posId: 9, itemId: 4 }),
    surveyPk: 'pk',
    sentAt: at,
    syncErrors: [syncError],
    deadLettered: true,
    deadLetteredAt: at,
    openEditResultAt: at,
    methodVersion: 2,
    editAt: at,
    sendEditAt: at,
    modules: [module('m1'), module('m2')],
  });
});

test('nothing is written for an empty value or an unknown survey', async () => {
  const before = await getSurvey('a');
  const results = [
    await updateSurveyPk({ id: 'a', surveyPk: '' }),
    await markSurveyAsSent({ id: 'a', sentAt: '' }),
    await markSurveyAsEdited({ id: 'a', editAt: '' }),
    await updateSurveyPk({ id: 'x', surveyPk: 'pk' }),
    await markSurveyAsSent({ id: 'x', sentAt: at }),
    await markSurveyAsEdited({ id: 'x', editAt: at }),
    await updateSurveyById('x', { posId: 9 }),
    await addSurveySyncError('x', syncError),
    await setSurveyDeadLettered('x', 'background'),
  ];

  expect(results).toEqual(results.map(() => false));
  expect(await getSurvey('a')).toEqual(before);
  expect(await getSurvey('x')).toBeNull();
  expect(getLines()).toEqual([
    '[b] [IR_REPOSITORY] - Survey with ID: x not found for update.',
    '[b] [IR_REPOSITORY] - [ERROR] - Survey with ID: x not found for adding error.',
    '[b] [IR_REPOSITORY] - [ERROR] - Survey with ID: x not found for dead lettering.',
  ]);
});

test('in a development build, a mocked key gets no edit stamps', async () => {
  isSurveyPkMocked.set(true);
  mockDevMode = true;
  const isStamped = await markSurveyAsEdited({ id: 'a', editAt: at });
  mockDevMode = false;

  expect(isStamped).toBe(false);
  expect((await getSurvey('a'))?.editAt).toBeNull();
  expect(await markSurveyAsEdited({ id: 'a', editAt: at })).toBe(true);
});

test('a module keeps its first job', async () => {
  expect(await setModuleJobPk({ surveyId: 'a', moduleId: 'm2' }, 'j1')).toBe('SUCCESS');
  expect(await setModuleJobPk({ surveyId: 'a', moduleId: 'm2' }, 'j2')).toBe('MODULE_ALREADY_SENT');
  expect(await setModuleJobPk({ surveyId: 'a', moduleId: 'x' }, 'j')).toBe('MODULE_NOT_FOUND');
  expect(await setModuleJobPk({ surveyId: 'x', moduleId: 'm2' }, 'j')).toBe('SURVEY_NOT_FOUND');
  expect((await getSurvey('a'))?.modules.map(({ jobPk }) => jobPk)).toEqual([null, 'j1']);
});

test('a change that fails changes nothing', async () => {
  const result = await updateModule({ surveyId: 'a', moduleId: 'm1' }, (stored) => {
    stored.jobPk = 'half';
    throw new Error('broken');
  });

  expect(result).toBe('EXCEPTION');
  expect((await getSurvey('a'))?.modules[0].jobPk).toBeNull();
  expect(getLines()).toContainEqual(
    expect.stringMatching(
      /Error on updating module - SurveyID: a - ModuleID: m1 - Error: Error: broken$/,
    ),
  );
});

test('a store that fails: some writes answer false, others pass the failure on', async () => {
  const write = jest.spyOn(await getRealm(), 'write').mockImplementation(() => {
    throw new Error('disk full');
  });

  expect(await addSurveySyncError('a', syncError)).toBe(false);
  expect(await markSurveyAsEdited({ id: 'a', editAt: at })).toBe(false);
  await expect(markSurveyAsSent({ id: 'a', sentAt: at })).rejects.toThrow('disk full');
  await expect(updateSurveyById('a', { posId: 9 })).rejects.toThrow('disk full');
  write.mockRestore();

  expect(getLines()).toEqual([
    '[b] [IR_REPOSITORY] - [ERROR] - Error on marking survey as edited - SurveyID: a - Error: Error: disk full',
  ]);
});

test('writes that run side by side all arrive', async () => {
  const correct = (ean: string) =>
    correctSurvey('a', (products) => [...products, { ean, changes: [{ field: 'PRICE' }] }]);

  await Promise.all([
    markModuleAsSent({ surveyId: 'a', moduleId: 'm1' }, at),
    correct('1'),
    setModuleJobPk({ surveyId: 'a', moduleId: 'm1' }, 'j1'),
    addSurveySyncError('a', syncError),
    markModuleAsSent({ surveyId: 'a', moduleId: 'm2' }, at),
    correct('2'),
    addSurveySyncError('a', syncError),
  ]);

  expect(await getSurvey('a')).toMatchObject({
    modules: [{ sentAt: at, jobPk: 'j1' }, { sentAt: at }],
    products: [{ ean: '1' }, { ean: '2' }],
    syncErrors: [syncError, syncError],
  });
});

test('whoever waits for the corrections reads them all, also after one that failed', async () => {
  void correctSurvey('a', () => [{ ean: '1', changes: [] }]);
  const failed = correctSurvey('a', () => {
    throw new Error('broken');
  });
  void correctSurvey('a', (products) => [...products, { ean: '2', changes: [] }]);

  const [survey] = await Promise.all([
    waitForCorrections().then(() => getSurvey('a')),
    expect(failed).rejects.toThrow('broken'),
  ]);
  expect(survey?.products.map(({ ean }) => ean)).toEqual(['1', '2']);
  expect(await correctSurvey('x', () => [])).toBe(false);
});
