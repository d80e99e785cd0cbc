import { testHost } from '@demo/host/testHost';
import { getRealm } from '@/database/getRealm';
import * as merging from '@/image_recognition/hooks/userParams/mergeUserParams';
import { resolveUserParams } from '@/image_recognition/hooks/userParams/resolveUserParams';
import {
  deleteAndCreateUserParams,
  getUserParams,
  type NewUserParams,
} from '@/image_recognition/survey/repository/userParamsRepository';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  irBackgroundTraceId,
  irParams,
  userParams,
} from '@/image_recognition/state/signals/sessionSignals';
import { storeIrParams } from '@/image_recognition/state/capture/sessionSetters';

// Turns on all console output, which must not hold the API key either.
jest.mock('@/services/isDevMode', () => ({ isDevMode: true }));

const configsParsed = { apiKey: 'K-123', locale: 'pt-BR', isFreezer: true, visibleFields: ['EAN'] };
const params = {
  tenant: 'acme',
  userName: 'ana',
  configs: JSON.stringify(configsParsed),
  configsParsed,
} as unknown as IRParams;
const store = (fields: Partial<NewUserParams>) =>
  deleteAndCreateUserParams({ tenant: 'acme.mirvo.example', userName: 'ana', ...fields });
const getLines = () =>
  testHost.calls
    .filter(({ module }) => module === 'Logger')
    .map(({ args }) => String(args[0]).replace('[t] ', ''));
const print = jest.spyOn(console, 'log').mockImplementation();

beforeEach(async () => {
  irBackgroundTraceId.set('t');
  irParams.set(null);
  userParams.set(null);
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});
afterEach(() => {
  expect(JSON.stringify([testHost.calls, print.mock.calls])).not.toContain('K-123');
});

const hostPart = {
  ...configsParsed,
  aggregationField: 'facingCm',
  aggregationHierarchy: ['CATEGORY', 'BRAND'],
  cameraModeAvailable: ['SUFFICIENT', 'INSUFFICIENT', 'HORIZONTAL'],
  isViewResultsEnabled: true,
  isEditResultsEnabled: true,
};

test('without stored parameters the host’s part stands alone', async () => {
  storeIrParams(params);
  await resolveUserParams(params);
  expect(userParams.get()).toEqual(hostPart);
  expect(
    testHost.calls.filter(({ module }) => module === 'FeatureToggle').map(({ args }) => args),
  ).toEqual([[78], [79]]);
  expect(getLines()).toEqual(['[IR_REPOSITORY] - getUserParams - UserParams not found']);
});

test.each([
  [['SUFFICIENT_V2'], ['SUFFICIENT', 'INSUFFICIENT', 'HORIZONTAL']],
  [
    ['SUFFICIENT_V2', 'INSUFFICIENT'],
    ['INSUFFICIENT', 'HORIZONTAL'],
  ],
])('of the host’s ways to photograph %j, the promoter gets %j', async (offered, expected) => {
  const configs = { ...configsParsed, cameraModeAvailable: offered };
  irParams.set({ ...params, configsParsed: configs } as unknown as IRParams);
  await resolveUserParams();
  expect(userParams.get()?.cameraModeAvailable).toEqual(expected);
});

test('what is stored replaces the host’s values whole, but for blanks', async () => {
  await store({
    locale: '  ',
    isFreezer: 'false',
    visibleFields: 'PRICE,FACING',
    readOnlyFields: '',
    canEditResults: '',
    presenceTrue: 'Sim',
  });
  irParams.set(params);
  await resolveUserParams();
  expect(userParams.get()).toMatchObject({
    ...hostPart,
    isFreezer: false,
    visibleFields: ['PRICE', 'FACING'],
    presenceTrue: 'Sim',
  });
  expect(userParams.get()?.readOnlyFields).toBeUndefined();
  expect(userParams.get()?.canEditResults).toBeUndefined();
});

test('a right without an answer counts as missing, and all else holds', async () => {
  testHost.set('FeatureToggle', 'getAccesProfileConfigValue', new Error('busy'), 79);
  await store({ readOnlyFields: 'PRICE' });
  irParams.set(params);
  await resolveUserParams();
  expect(userParams.get()).toMatchObject({
    ...hostPart,
    isEditResultsEnabled: false,
    readOnlyFields: ['PRICE'],
  });
  expect(getLines().at(-1)).toBe(
    '[IR_USER_PARAMS] - [ERROR] - Right FEATURE_RI_EDIT_RESULT counts as missing: Error: busy',
  );
});

test('a failure falls back to the host’s configuration', async () => {
  jest.spyOn(merging, 'mergeUserParams').mockImplementationOnce(() => {
    throw new Error('odd');
  });
  irParams.set(params);
  await resolveUserParams();
  expect(userParams.get()).toBe(configsParsed);
  expect(getLines().slice(-2)).toEqual([
    '[IR_USER_PARAMS] - [ERROR] - Error while resolving user params: Error: odd',
    '[IR_USER_PARAMS] - Setting Mirvo Params as Fallback',
  ]);
});

test('without launch parameters nothing changes', async () => {
  await resolveUserParams();
  expect(userParams.get()).toBeNull();
  expect(getLines()).toEqual(['[IR_USER_PARAMS] - IR Params are null']);
});

test('the stored parameters are replaced, or stay when the new ones can’t be stored', async () => {
  await store({ locale: 'es', presenceTrue: 'Sí' });
  await store({ locale: 'fr' });
  await store({ locale: 7 as never });
  expect(await getUserParams('acme', 'ana')).toMatchObject({ locale: 'fr', presenceTrue: null });
  expect(await getUserParams('', 'ana')).toBeNull();
  expect(getLines().map((line) => line.split(/ - \{|\{/)[0])).toEqual([
    '[IR_REPOSITORY] - [Creating new userParams] ',
    '[IR_REPOSITORY] - [Deleting old userParams] ',
    '[IR_REPOSITORY] - [Creating new userParams] ',
    '[IR_REPOSITORY] - [Deleting old userParams] ',
    '[IR_REPOSITORY] - [Creating new userParams] ',
    '[IR_REPOSITORY] - [ERROR] - Error on createOrUpdateUserParams - tenant: acme.mirvo.example userName: ana',
    '[IR_REPOSITORY] - [ERROR] - Error on getUserParams - tenant:  userName: ana',
  ]);
});
