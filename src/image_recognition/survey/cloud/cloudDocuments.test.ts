import { testHost } from '@demo/host/testHost';
import type { CloudDocumentsService } from '@demo/services/documents/CloudDocumentsService';
import { connectCloudDocuments } from '@demo/services/documents/connectCloudDocuments';
import { testNetwork } from '@demo/services/testNetwork';
import Toast from 'react-native-toast-message';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { getDashData } from '@/image_recognition/survey/cloud/dashboard/getDashData';
import { parseLabelToResourceString } from '@/image_recognition/survey/cloud/dashboard/parseLabelToResourceString';
import { getUserParams } from '@/image_recognition/survey/cloud/getUserParams';
import { setFirebaseUserAccess } from '@/image_recognition/survey/cloud/setFirebaseUserAccess';
import { cloudDocuments } from '@/platform/cloud/cloudDocuments';
import { pushMessages } from '@/platform/cloud/pushMessages';

const getLines = () =>
  testHost.calls
    .filter(({ module }) => module === 'Logger')
    .map(({ args }) => String(args[0]).replace('[t] [IR_FIREBASE] - ', ''));

let cloud: CloudDocumentsService;
beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 7, 9) });
  irBackgroundTraceId.set('t');
  cloud = connectCloudDocuments();
});

test('two operations at once register the app once, and wait for it', async () => {
  const register = jest.spyOn(cloudDocuments, 'registerApp');
  register.mockRejectedValueOnce(new Error('no such project'));
  const access = { tenant: 'acme', userName: 'ana', employeeName: 'Ana' };
  expect(await Promise.all([getUserParams('acme', 'ana'), setFirebaseUserAccess(access)])).toEqual([
    null,
    undefined,
  ]);
  expect(getLines()).toEqual(
    expect.arrayContaining([
      expect.stringMatching(/^\[ERROR\] - Error on initializeApp - .*no such project/s),
      '[ERROR] - Error on getUserParams - tenant: acme userName: ana - Firebase app not initialized',
      'setFirebaseUserAccess - User collection not found in Firebase - tenant: acme userName: ana',
    ]),
  );
  expect(register).toHaveBeenCalledTimes(1);

  await Promise.all([getUserParams('acme', 'ana'), setFirebaseUserAccess(access)]);
  expect(register).toHaveBeenCalledTimes(2);
  expect(register).toHaveBeenLastCalledWith(
    'mirvo',
    expect.objectContaining({ projectId: 'mirvo', apiKey: '' }),
  );
  expect(cloud.documents.size).toBe(1);
});

test('the user’s parameters come with whose they are', async () => {
  cloud.documents.set('userApp/acme.mirvo.example/ana/params', { locale: 'es', isFreezer: 'true' });
  expect(await getUserParams(' acme ', 'ana')).toEqual({
    locale: 'es',
    isFreezer: 'true',
    tenant: 'acme.mirvo.example',
    userName: 'ana',
  });
  expect(await getUserParams('acme', 'eva')).toBeNull();
  expect(await getUserParams('', 'ana')).toBeNull();
  expect(await getUserParams('acme', 'eva/../ana')).toBeNull();
  expect(getLines().filter((line) => line.includes('ERROR'))).toEqual([
    '[ERROR] - Error on getUserParams - tenant:  userName: ana - Invalid tenant name. The tenant name must be a non-empty string.',
    `[ERROR] - Error on getUserParams - tenant: acme userName: eva/../ana - "eva/../ana" can't be a part of a document's path`,
  ]);
});

test('the user’s parameters become texts; what has none is left out', async () => {
  cloud.documents.set('userApp/acme.mirvo.example/ana/params', {
    locale: 'es',
    isFreezer: false,
    canEditResults: 13,
    canViewResults: true,
    visibleFields: ['PRICE', null, 'EAN'],
    readOnlyFields: { PRICE: true },
    presenceTrue: null,
    presenceFalse: ['Damaged', 'In the storeroom'],
  });
  expect(await getUserParams('acme', 'ana')).toEqual({
    locale: 'es',
    isFreezer: 'false',
    canEditResults: '13',
    visibleFields: 'PRICE,EAN',
    tenant: 'acme.mirvo.example',
    userName: 'ana',
  });
});

describe('the access record', () => {
  const path = 'userApp/acme.mirvo.example/ana/access';
  const start = (employeeName = 'Ana Souza') =>
    setFirebaseUserAccess({ tenant: 'acme', userName: 'ana', employeeName });
  const countWrites = () => testNetwork.requests.filter(({ method }) => method !== 'GET').length;

  const created = {
    company: 'https://acme.mirvo.example',
    dateCreated: '2024-03-05-14-07-09',
    dateUpdated: '2024-03-05-14-07-09',
    deviceData:
      '{"brand":"unknown","manufacturer":"unknown","model":"unknown","release":"unknown","version":"34"}',
    employee: 'Ana Souza',
    lastReview: '',
    lastReviewLater: '',
    name: 'ana',
    online: true,
    sdkAndroid: '34',
    versionName: '10.4.0',
  };

  test('is created at the first start, then written only when one of seven fields changes', async () => {
    await start();
    expect(cloud.documents.get(path)).toEqual(created);
    expect(getLines()).toContain(
      "The following fields were removed while updating the Firebase 'access' collection: tokenMessage",
    );

    jest.setSystemTime(new Date(2024, 2, 6));
    cloud.documents.set(path, { ...created, online: false, lastReview: 'x', plan: 'gold' });
    await start();
    expect(countWrites()).toBe(1);
    expect(getLines().at(-1)).toBe(
      'setFirebaseUserAccess - no relevant changes detected, skipping Firestore update',
    );

    testHost.set('AppConstant', 'getAppVersion', '10.5.0');
    await start('');
    expect(countWrites()).toBe(2);
    expect(cloud.documents.get(path)).toEqual({
      ...created,
      dateUpdated: '2024-03-06-00-00-00',
      versionName: '10.5.0',
      plan: 'gold',
    });
  });

  test('a device without a push token keeps the stored one, a new token is a change', async () => {
    cloud.documents.set(path, { ...created, tokenMessage: 'old' });
    await start();
    expect(countWrites()).toBe(0);

    jest.spyOn(pushMessages, 'isRegistered').mockReturnValue(true);
    const getToken = jest.spyOn(pushMessages, 'getToken').mockRejectedValueOnce(new Error('busy'));
    await start();
    expect(countWrites()).toBe(0);
    expect(getLines()).toContain('[ERROR] - Error on getFCMToken - busy');

    getToken.mockResolvedValue('new');
    await start();
    expect(cloud.documents.get(path)).toMatchObject({ tokenMessage: 'new' });
  });
});

describe('the dashboard', () => {
  const photo = { url: 'https://photos.example/1.jpg', date: '2024-03-01', pos: 'Azul' };
  const history = { history: [{ date: '2024-03-02', score: 0.75 }] };
  const stored = { goodImages: 12, badImages: 4, totalPos: 3 };
  const parsed = {
    ...stored,
    problems: [
      { key: 'BAD_FOCUS', count: 3 },
      { key: 'DARK', count: 1 },
    ],
    examples: [
      { key: 'BAD_FOCUS', example: photo },
      { key: 'BAD_FOCUS', example: { ...photo, pos: 'Verde' } },
    ],
  };
  const save = (user: string) => {
    cloud.documents.set(`dashData/acme.mirvo.example/${user}/dashData`, {
      ...stored,
      problems: { BAD_FOCUS: 3, DARK: 1 },
      examples: {
        BAD_FOCUS: [
          { ...photo, id: 7 },
          { ...photo, pos: 'Verde' },
        ],
      },
    });
    cloud.documents.set(`dashData/acme.mirvo.example/${user}/history`, history);
  };
  const show = (user: string) => getDashData('acme.mirvo.example', user);

  test('with a document missing, the phone’s copy is shown, but to its owner only', async () => {
    save('ana');
    expect(await show('ana')).toEqual({ dashData: parsed, historyData: history });

    cloud.documents.delete('dashData/acme.mirvo.example/ana/history');
    expect(await show('ana')).toEqual({ dashData: parsed, historyData: history });
    expect(await show('eva')).toEqual({ dashData: null, historyData: null });

    keyValueStorage.set(MMKVKeys.HISTORY_DATA, '{"history":[');
    expect(await show('ana')).toEqual({ dashData: parsed, historyData: null });
  });

  test('without problems and examples their lists are empty', async () => {
    cloud.documents.set('dashData/acme.mirvo.example/ana/dashData', stored);
    cloud.documents.set('dashData/acme.mirvo.example/ana/history', history);
    expect(await show('ana')).toMatchObject({
      dashData: { ...stored, problems: [], examples: [] },
    });
  });

  test('what can’t be read is left out, also of a copy that an earlier version kept', async () => {
    save('ana');
    const path = 'dashData/acme.mirvo.example/ana';
    const odd = { history: [{ score: 0.5 }, null, ...history.history] };
    cloud.documents.set(`${path}/history`, odd);
    cloud.documents.set(`${path}/dashData`, { ...stored, examples: { DARK: [null, photo] } });
    const examples = [{ key: 'DARK', example: photo }];
    const readable = { dashData: { ...stored, problems: [], examples }, historyData: history };
    expect(await show('ana')).toEqual(readable);

    keyValueStorage.set(MMKVKeys.HISTORY_DATA, JSON.stringify(odd));
    cloud.documents.clear();
    expect(await show('ana')).toEqual(readable);
  });

  test('after a failure there are a notice and the copy', async () => {
    save('ana');
    await show('ana');
    const toast = jest.spyOn(Toast, 'show').mockImplementation();
    testNetwork.answer('GET', '', { status: 503 });
    expect(await show('ana')).toEqual({ dashData: parsed, historyData: history });
    expect(toast.mock.lastCall?.[0]).toMatchObject({
      type: 'errorToast',
      text1: 'Error fetching data',
    });
    expect(getLines().at(-1)).toMatch(
      /^\[ERROR\] - Error on getDashData - tenant: acme.mirvo.example userName: ana - .*503/s,
    );
  });

  test.each([
    ['STITCH_FAILED', 'Stitch failure'],
    ['OUT_OF_FRAME', 'Out of frame'],
    ['DARK', 'Other'],
  ])('%s reads "%s"', (problem, label) => {
    expect(parseLabelToResourceString(problem)).toBe(label);
  });
});
