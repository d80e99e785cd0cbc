import 'fake-indexeddb/auto';
import { IDBFactory } from 'fake-indexeddb';

import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { completed } from '@/platform/storage/databaseFile';

let page: EventTarget & { visibilityState: string };

/** Starts the module anew, as a reload of the page does. */
function reload(): typeof import('@/database/getRealm') {
  page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
  Object.assign(globalThis, { document: page });
  jest.resetModules();
  return jest.requireActual('@/database/getRealm');
}

const survey: SurveyRecord = {
  id: '5f0c7a52-3f0e-4c3e-9a64-0d5f3c1a2b3c',
  surveyUid: 'uid',
  surveyPk: null,
  applicationId: '10/5/OTHER',
  waitConfirmation: true,
  environmentId: 9_007_199_254_740_991,
  formId: 2,
  posId: 7,
  tenant: 'demo',
  userId: 34,
  userName: 'joão',
  itemId: null,
  itemType: 'GROUP',
  headerCustomInfo: '{"a":"\\"b\\""}',
  groupCustomInfo: null,
  appVersion: '',
  resultLevel: 'EDIT',
  modules: [0, 1].map((index) => ({
    photos: [{ filename: `${index}-a.jpg` }, { filename: `${index}-b.jpg` }],
    id: `module-${index}`,
    index,
    displayIndex: index + 1,
    jobPk: null,
    displayType: 'SHELF',
    sentAt: null,
    tags: index ? ['gelado', 'promoção'] : [],
  })),
  products: [
    {
      ean: '7891000100103',
      changes: [
        {
          field: 'PRICE',
          stringValue: null,
          intValue: null,
          floatValue: null,
          floatListValue: [9.99, null, 12],
          statusValue: null,
          booleanValue: null,
        },
      ],
    },
  ],
  createdAt: '2024-03-05T14:07:09.120Z',
  repliedAt: '2024-03-05T14:07:09.120Z',
  sentAt: null,
  openEditResultAt: null,
  editAt: null,
  sendEditAt: null,
  methodVersion: null,
  syncErrors: [{ message: 'offline', createdAt: '2024-03-05T14:08:00.000Z' }],
  deadLettered: null,
  deadLetteredAt: null,
};

const write = jest.spyOn(IDBObjectStore.prototype, 'put');

beforeAll(() => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
});
afterAll(() => {
  Reflect.deleteProperty(globalThis, 'document');
  jest.useRealTimers();
});

it('writes the file once after a burst and opens with an equal survey', async () => {
  const { getRealm } = reload();
  const realm = await getRealm();
  expect(await getRealm()).toBe(realm);
  realm.write(() => realm.create('IMAGE_RECOGNITION_SURVEY', survey));
  realm.write(() => realm.create('FavoritePos', { id: '7' }));
  expect(write).not.toHaveBeenCalled();
  jest.runAllTimers();
  expect(write).toHaveBeenCalledTimes(1);
  // The open store goes on working after its file was written.
  expect(realm.objectForPrimaryKey('IMAGE_RECOGNITION_SURVEY', survey.id)).toEqual(survey);

  const reopened = await reload().getRealm();
  expect([...reopened.objects('IMAGE_RECOGNITION_SURVEY')]).toEqual([survey]);
});

it('writes the file at once when the page is hidden', async () => {
  const realm = await reload().getRealm();
  realm.write(() => realm.create('FavoritePos', { id: '8' }));
  page.visibilityState = 'hidden';
  page.dispatchEvent(new Event('visibilitychange'));

  const reopened = await reload().getRealm();
  expect(reopened.objects('FavoritePos').map(({ id }) => id)).toEqual(['7', '8']);
});

const openFiles = async () => {
  const storage = await completed(indexedDB.open('mirvo', 1));
  return storage.transaction('files', 'readwrite').objectStore('files');
};

const readFile = async (name: string) =>
  Buffer.from(await completed((await openFiles()).get(name)));

const PAGE = 4096;
/** Overwrites the page on which a text stands. */
const spoil = (file: Buffer, text: string) => {
  const start = Math.floor(file.indexOf(text) / PAGE) * PAGE;
  return file.fill(7, start, start + PAGE);
};

describe('a damaged store', () => {
  const surveys = Array.from({ length: 40 }, (_, index) => ({
    ...survey,
    id: `survey ${index}`,
    surveyUid: `uid of survey ${index}.`,
    syncErrors: [],
  }));
  const shop = {
    id: 1,
    name: 'Padaria Real',
    bannerId: 1,
    bannerName: '',
    chainId: 1,
    chainName: '',
    regionalId: 1,
    regionalName: '',
    macroRegionalId: 1,
    macroRegionalName: '',
  };
  const report = jest.fn();
  let intact: Buffer;

  /** Starts the app, with this file if one is given. */
  async function start(file?: Buffer) {
    if (file) await completed((await openFiles()).put(new Uint8Array(file), 'default.db'));
    const { getRealm } = reload();
    jest.requireActual('@/database/damageReport').setDamageReport(report);
    const [realm] = await Promise.all([getRealm(), getRealm()]);
    jest.runAllTimers();
    return realm;
  }

  beforeAll(async () => {
    indexedDB = new IDBFactory();
    const realm = await start();
    realm.write(() => {
      surveys.forEach((each) => realm.create('IMAGE_RECOGNITION_SURVEY', each));
      realm.create('FavoritePos', { id: '7' });
      realm.create('POS_DETAILS', shop);
    });
    jest.runAllTimers();
    intact = await readFile('default.db');
  });
  beforeEach(() => {
    report.mockClear();
    const values = new Map<string, string>();
    const localStorage = {
      getItem: (key: string) => values.get(key) ?? null,
      setItem: (key: string, value: string) => values.set(key, value),
      removeItem: (key: string) => values.delete(key),
    };
    Object.assign(globalThis, { localStorage });
  });
  afterAll(() => Reflect.deleteProperty(globalThis, 'localStorage'));

  it.each<[string, (file: Buffer) => Buffer]>([
    ['its end is lost', (file) => file.subarray(0, -3 * PAGE)],
    ['a page of surveys is spoilt', (file) => spoil(file, surveys[30].surveyUid)],
    [
      'an update of the app comes upon a spoilt page of shops',
      (file) => {
        const text = file.toString('latin1').replaceAll('complement', 'annotation');
        const older = Buffer.from(text, 'latin1');
        older.writeInt32BE(1, 60);
        return spoil(older, shop.name);
      },
    ],
    [
      'its schema names an index that can’t be read',
      (file) => Buffer.from(file.toString('latin1').replaceAll('"typeId")', '"typeId"('), 'latin1'),
    ],
    ['nothing in it is legible', (file) => file.fill(7)],
  ])('is put aside when %s, and its readable surveys are copied', async (_, damage) => {
    const damaged = damage(Buffer.from(intact));
    const readable = surveys.filter(({ surveyUid }) => damaged.includes(surveyUid));
    const realm = await start(damaged);
    expect([...realm.objects('IMAGE_RECOGNITION_SURVEY')]).toEqual(readable);

    const [[found], [copied], ...others] = report.mock.calls;
    const [name] = found.match(/damaged-\d+\.db/);
    expect(copied).toBe(`Surveys copied from ${name} into the new store: ${readable.length}`);
    expect(others).toEqual([]);
    expect(damaged.equals(await readFile(name))).toBe(true);
    const reopened = await start();
    expect(reopened.objects('IMAGE_RECOGNITION_SURVEY')).toHaveLength(readable.length);
    expect(report).toHaveBeenCalledTimes(2);
  });

  it('stays in use when only a page of sent surveys is spoilt: a start reads none of them', async () => {
    const realm = await start(intact);
    const sentAt = '2024-03-05T14:07:09.120Z';
    realm.write(() => {
      for (const { id } of surveys.slice(0, -1)) {
        const sent = { id, sentAt, sendEditAt: sentAt };
        realm.create('IMAGE_RECOGNITION_SURVEY', sent, 'modified');
      }
    });
    jest.runAllTimers();

    const reopened = await start(spoil(await readFile('default.db'), surveys[10].surveyUid));
    expect(report).not.toHaveBeenCalled();
    const unsent = reopened.objects('IMAGE_RECOGNITION_SURVEY').filtered('sentAt == null');
    expect([...unsent]).toEqual(surveys.slice(-1));
  });

  it.each([
    ['at the next start if copying fails', ['copying fails'], 35],
    ['at the next start if the app ends before the renaming', ['renaming'], 35],
    ['at the next start if the app ends while copying', ['copying'], 35],
    ['no more if that ends the app again', ['copying', 'copying'], 0],
    ['if the app ends before the copying, and once while copying', ['renamed', 'copying'], 35],
  ])('is copied %s', async (_, attempts, count) => {
    const damaged = intact.subarray(0, -PAGE);
    await completed((await openFiles()).put(new Uint8Array(damaged), 'default.db'));
    for (const attempt of attempts) {
      const { getRealm } = reload();
      const end = new Promise<void>((resolve) => {
        const sqlite = jest.requireActual('@/platform/storage/sqlite');
        const { putSqliteAside } = sqlite;
        const endApp = async () => {
          resolve();
          await new Promise(() => {});
        };
        jest.spyOn(sqlite, 'putSqliteAside').mockImplementation(async (name) => {
          if (attempt === 'renaming') await endApp();
          await putSqliteAside(name);
          if (attempt === 'renamed') await endApp();
        });
        jest.spyOn(sqlite, 'readDamagedSqlite').mockImplementation(async () => {
          if (attempt === 'copying fails') throw new Error('The disk is full');
          await endApp();
        });
      });
      await Promise.race([getRealm(), end]);
    }

    for (const reports of [count && 1, 0]) {
      report.mockClear();
      const realm = await start();
      expect(realm.objects('IMAGE_RECOGNITION_SURVEY')).toHaveLength(count);
      expect(realm.objects('FavoritePos')).toHaveLength(count && 1);
      expect(report).toHaveBeenCalledTimes(reports);
    }
  });
});

it('leaves a file alone that a newer version of the app has written', async () => {
  reload();
  const connection = await jest.requireActual('@/platform/storage/sqlite').openSqlite();
  connection.run('PRAGMA user_version = 1000');
  connection.persist();
  jest.runAllTimers();
  const names = await completed((await openFiles()).getAllKeys());

  await expect(reload().getRealm()).rejects.toThrow('version 1000');
  expect(await completed((await openFiles()).getAllKeys())).toEqual(names);
});
