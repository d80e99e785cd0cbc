import { testHost } from '@demo/host/testHost';
import { getRealm } from '@/database/getRealm';
import {
  batchCreateOrUpdateSurveyProducts,
  createOrUpdateSurveyProduct,
} from '@/image_recognition/results/edits/surveyProducts';
import { updateProductStatus } from '@/image_recognition/results/edits/updateProductStatus';
import type { ValueChange } from '@/image_recognition/results/edits/ProductChange';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { defaultResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import {
  resultScreenConfig,
  resultScreenList,
} from '@/image_recognition/state/signals/resultSignals';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';

const correct = (...changes: ValueChange[]) =>
  createOrUpdateSurveyProduct({ ean: '1', changes }, 'a');

/** The stored corrections as pairs of field and value. */
async function getStored() {
  const { products } = (await getSurvey('a'))!;
  return products.map(({ ean, changes }) => [
    ean,
    ...changes.map(({ field, ...values }) => [
      field,
      Object.values(values)
        .flat()
        .find((value) => value !== null),
    ]),
  ]);
}
const getEvents = () =>
  testHost.calls.filter(({ operation }) => operation === 'track').map(({ args }) => args);

beforeEach(async () => {
  irBackgroundTraceId.set('b');
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
  await createSurvey(testSurvey({ id: 'a' }));
});

test('a survey keeps one entry for each corrected field, the last price at the end', async () => {
  await correct({ field: 'PRICES', floatListValue: [2, 3] });
  await correct({ field: 'PRICE', floatValue: 4 }, { field: 'PRESENCE_TEXT', stringValue: 'Gone' });
  await correct({ field: 'PRESENCE_TEXT', stringValue: undefined });
  await correct({ field: 'PRICES', floatListValue: [5] });
  expect(await getStored()).toEqual([
    ['1', ['PRICE', 4], ['PRESENCE_TEXT', undefined], ['PRICES', 5]],
  ]);

  const change = (ean: string, intValue: number) => ({
    ean,
    changes: [{ field: 'FACING_SHELF', intValue }],
  });
  const changes = [change('2', 1), change('', 9), { ean: '3', changes: [] }, change('2', 6)];
  expect(await batchCreateOrUpdateSurveyProducts(changes, 'a')).toBe(true);
  expect((await getStored())[1]).toEqual(['2', ['FACING_SHELF', 6]]);
  expect(await getStored()).toHaveLength(2);
});

test('"saved" means stored', async () => {
  const change = { ean: '1', changes: [{ field: 'PRICE', floatValue: 4 }] };
  expect(await createOrUpdateSurveyProduct(change, undefined)).toBe(false);
  expect(await createOrUpdateSurveyProduct(change, 'unknown')).toBe(false);
  expect(await createOrUpdateSurveyProduct({ ean: '1', changes: [] }, 'unknown')).toBe(true);

  const realm = await getRealm();
  jest.spyOn(realm, 'create').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  expect(await createOrUpdateSurveyProduct(change, 'a')).toBe(false);
  expect(await getStored()).toEqual([]);
});

describe('one presence for several products', () => {
  const item = (ean: string, changes: Partial<ResultItem> = {}): ResultItem => ({
    ean,
    name: ean,
    type: 'PRODUCT',
    presence: true,
    presenceShelf: true,
    facing: 4,
    facingCm: 18.5,
    facingPallet: 2,
    ...changes,
  });

  beforeEach(() => {
    resultScreenConfig.set({
      ...defaultResultScreenConfig,
      resultType: 'EDITION',
      visibleFields: ['PRESENCE', 'PRESENCE_SHELF', 'FACING_SHELF', 'FACING_SHELF_CM'],
    });
    resultScreenList.set([item('1'), item('2'), item('3')]);
  });
  const getList = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    return resultScreenList.get();
  };

  test('to "Out of stock"', async () => {
    expect(await updateProductStatus('outOfStock', ['2', '9', '1'], 'a')).toBe(true);
    const changes = [
      ['PRESENCE_SHELF', false],
      ['FACING_SHELF', 0],
      ['FACING_SHELF_CM', 0],
    ];
    expect(await getStored()).toEqual([
      ['1', ...changes],
      ['2', ...changes],
    ]);
    expect(await getList()).toMatchObject([
      { status: 'outOfStock', presenceShelf: false, presenceTotal: false, facingPallet: 0 },
      { status: 'outOfStock', lastUpdated: expect.any(Number) },
      { facing: 4 },
    ]);
    expect(getEvents()).toEqual([
      [
        'RI.MassEdit.Presence.Confirm.Mobile',
        expect.objectContaining({
          RI_Status_Before: 'present',
          RI_Status_After: 'outOfStock',
          RI_Products_count: 2,
        }),
      ],
    ]);
  });

  test('to a word for “available”, which puts nothing but missing products in place', async () => {
    resultScreenConfig.set({
      ...resultScreenConfig.get(),
      visibleFields: ['PRESENCE', 'PRESENCE_SHELF', 'PRESENCE_PALLET', 'PRESENCE_TOTAL'],
      presenceFields: [{ label: 'Damaged', value: 'Damaged', isPresent: true }],
    });
    const nowhere = { presence: false, presenceShelf: false };
    resultScreenList.set([item('1', { presencePallet: false }), item('2', nowhere)]);
    expect(await updateProductStatus('Damaged', ['1', '2'], 'a')).toBe(true);
    expect(await getStored()).toEqual([
      ['1', ['PRESENCE_TEXT', 'Damaged']],
      [
        '2',
        ['PRESENCE_SHELF', true],
        ['PRESENCE_PALLET', true],
        ['PRESENCE_TEXT', 'Damaged'],
        ['PRESENCE_TOTAL', true],
      ],
    ]);
  });

  test('that can’t be stored changes nothing', async () => {
    expect(await updateProductStatus('outOfStock', ['1'], 'unknown')).toBe(false);
    expect(await updateProductStatus('outOfStock', ['9'], 'a')).toBe(false);
    // The service can't tell from facings alone that a product is missing.
    resultScreenConfig.set({ ...resultScreenConfig.get(), visibleFields: ['FACING_SHELF'] });
    expect(await updateProductStatus('outOfStock', ['1'], 'a')).toBe(false);
    expect(await getStored()).toEqual([]);
    expect(await getList()).toEqual([item('1'), item('2'), item('3')]);
    expect(getEvents()).toEqual([]);
  });
});
