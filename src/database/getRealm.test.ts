import 'fake-indexeddb/auto';

import type { SurveyRecord } from '@/database/schemas/imageRecognition';

/** Starts the module anew, as a reload of the page does. */
function reload(): typeof import('@/database/getRealm') {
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

const page = Object.assign(new EventTarget(), { visibilityState: 'visible' });
const write = jest.spyOn(IDBObjectStore.prototype, 'put');

beforeAll(() => {
  Object.assign(globalThis, { document: page });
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
