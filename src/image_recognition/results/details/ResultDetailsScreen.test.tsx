import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';
import { i18n } from '@/i18n/i18n';
import {
  close,
  DETAILS,
  getInput,
  getRoute,
  getStored,
  juice,
  LIST,
  open,
  press,
  pressId,
  read,
  SHELF_AND_PALLET,
  show,
  type,
} from '@/image_recognition/results/details/testDetails';
import { NO_SPACE } from '@/image_recognition/results/edits/NO_SPACE';
import { ResultScreenType } from '@/image_recognition/state/enums/results';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import type { ResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { resultScreenList } from '@/image_recognition/state/signals/resultSignals';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { navigationRef } from '@/services/navigation/navigationRef';

const hideToast = jest.spyOn(Toast, 'hide');
const showToast = jest.spyOn(Toast, 'show').mockImplementation(() => undefined);

beforeEach(() => {
  jest.useFakeTimers();
  showToast.mockClear();
  irBackgroundTraceId.set('t');
});
afterEach(() => jest.useRealTimers());

test('only a real difference can be saved, and is not lost without a question', async () => {
  await open();
  await type('facing', '7');
  await type('facing', '5');
  await press('Save');
  expect(getRoute()).toBe(DETAILS);
  await close();
  expect(getRoute()).toBe(LIST);

  await show(juice);
  await type('facing', '7');
  await close();
  screen.getByText('Discard edit');
  await press('Keep');
  expect([read('facing'), getRoute()]).toEqual(['7', DETAILS]);

  // The phone's back button asks, too; a second press closes the question.
  act(() => void pressHardwareBack());
  const dialog = screen.getByText('Discard edit');
  fireEvent(dialog, 'requestClose');
  expect(screen.queryByText('Discard edit')).toBeNull();
  await close();
  await press('Discard');
  expect([getRoute(), await getStored(), resultScreenList.get()]).toEqual([
    LIST,
    undefined,
    [juice],
  ]);
});

test('a correction is stored, shown in the list and told', async () => {
  await open();
  await type('facingLinearPallet', '0');
  await press('Save');
  expect(await getStored()).toEqual([{ field: 'FACING_LINEAR_PALLET', intValue: 0 }]);
  expect(resultScreenList.get()).toMatchObject([{ facingLinearPallet: 0, status: 'present' }]);
  expect(showToast.mock.calls).toMatchObject([
    [{ type: 'updateSuccess', text1: 'FACING_LINEAR_PALLET,present' }],
  ]);
  expect(getRoute()).toBe(LIST);

  hideToast.mockClear();
  act(() => navigationRef.navigate(DETAILS, { resultItem: juice }));
  expect(hideToast).toHaveBeenCalled();
});

test.each([
  ['2,5', '2'],
  ['1.200', '1200'],
  ['1.2345', '1'],
])('%s typed as a count means %s once the field is left', async (text, count) => {
  await open();
  for (let length = 1; length <= text.length; length++) await type('facing', text.slice(0, length));
  expect(read('facing')).toBe(text);
  fireEvent(getInput('facing'), 'blur');
  expect(read('facing')).toBe(count);
});

test.each([
  { ean: '789', config: { currentSurveyId: 'gone' } },
  { ean: '', config: {} },
])('what could not be stored stays in the form: %j', async ({ ean, config }) => {
  await open({ ean }, config);
  await type('facing', '7');
  await press('Save');
  expect(showToast.mock.calls).toMatchObject([[{ type: 'errorToast' }]]);
  expect([read('facing'), getRoute()]).toEqual(['7', DETAILS]);
  expect(resultScreenList.get()).toEqual([{ ...juice, ean }]);
});

test.each<[string, Partial<ResultItem>]>([
  ['Out of stock', {}],
  // Only this word has told the service that the product is missing, or the next one that it isn't.
  ['Out of stock', { status: 'Not listed', ...NO_SPACE }],
  ['Available', { status: 'Damaged', presence: false }],
])('a product can’t be “%s” when the service can’t be told: %j', async (option, item) => {
  const presenceFields = [
    { label: 'Not listed', value: 'Not listed', isPresent: false },
    { label: 'Damaged', value: 'Damaged', isPresent: true },
  ];
  await open(item, { visibleFields: ['PRESENCE', 'FACING_SHELF'], presenceFields });
  await press(option);
  await press('Save');
  expect(showToast.mock.calls).toMatchObject([[{ type: 'errorToast' }]]);
  expect([getRoute(), await getStored(), resultScreenList.get()]).toEqual([
    DETAILS,
    undefined,
    [{ ...juice, ...item }],
  ]);
});

test.each<Partial<ResultScreenConfig>>([
  { visibleFields: ['PRESENCE_SHELF', 'FACING_SHELF'] },
  { readOnlyFields: ['PRESENCE_PALLET'] },
])('a product stays on the shelf where nobody can put it on a pallet: %j', async (config) => {
  await open({ presencePallet: false }, config);
  expect(screen.queryByTestId('checkbox-button')).toBeNull();
  expect(read('facing')).toBe('5');
});

test('a product that leaves the shelf stands on the pallet', async () => {
  await open({ facing: 4, presencePallet: false });
  expect(screen.queryByTestId('result-form-facingPallet')).toBeNull();
  await pressId('checkbox-button');
  expect(['facingPallet', 'facingCmPallet', 'facingLinearPallet'].map(read)).toEqual([
    '8',
    '30,00 cm',
    '5',
  ]);
  await press('Save');
  expect(await getStored()).toEqual([
    { field: 'PRESENCE_SHELF', booleanValue: false },
    { field: 'FACING_SHELF', intValue: 0 },
    { field: 'FACING_SHELF_CM', floatValue: 0 },
    { field: 'FACING_LINEAR_SHELF', intValue: 0 },
    { field: 'PRESENCE_PALLET', booleanValue: true },
  ]);
});

test('out of stock takes the space away, available brings back what was recognised', async () => {
  await open();
  await type('facing', '10000');
  screen.getByText('Enter a number less than or equal to 9999');
  await press('Out of stock');
  expect(screen.queryByText('Space')).toBeNull();
  await press('Available');
  expect(['facing', 'facingPallet'].map(read)).toEqual(['5', '8']);
  expect(screen.queryByText(/less than or equal/)).toBeNull();

  await press('Out of stock');
  await press('Save');
  expect(resultScreenList.get()).toMatchObject([
    {
      status: 'outOfStock',
      presenceShelf: false,
      presencePallet: false,
      facing: 0,
      facingTotal: 0,
    },
  ]);
});

test('an available product of which nothing was counted stands on the shelf', async () => {
  const unknown = { presenceShelf: null, presencePallet: null, facing: null, facingPallet: null };
  await open({ ...unknown, presence: false }, { visibleFields: ['PRESENCE'] });
  await press('Available');
  await press('Save');
  expect(resultScreenList.get()).toMatchObject([{ status: 'present', presenceShelf: true }]);
});

test('a price says that there is a price tag', async () => {
  await open({ prices: [], priceTagged: false });
  screen.getByText('Price not identified');
  const isYes = () => screen.getByTestId('result-details-price-tag-radio-button-yes').props;
  expect(isYes()['aria-checked'] ?? isYes().accessibilityState?.checked).toBe(false);
  await type('prices.0.item', '1250');
  await press('No');
  await press('Save');
  expect(await getStored()).toEqual([
    { field: 'PRICE', floatValue: 12.5 },
    { field: 'PRICE_TAGGED', booleanValue: true },
  ]);
});

test('a price goes only after a question', async () => {
  await open({ prices: [9.5, 8] }, { shouldShowMultiplePrices: true });
  await press('Report another price');
  expect(read('prices.2.item')).toBe('R$ 0,00');
  fireEvent.press(screen.getByLabelText('Delete: Price 3'));
  fireEvent.press(screen.getByLabelText('Delete: Price 1'));
  await press('Keep');
  expect(read('prices.1.item')).toBe('R$ 8,00');
  fireEvent.press(screen.getByLabelText('Delete: Price 1'));
  await press('Delete');
  expect([read('prices.0.item'), screen.queryByLabelText(/^Delete/)]).toEqual(['R$ 8,00', null]);
});

test('a promotion asks for a price below the regular one', async () => {
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  await open({}, { isPromotionalTagsEnabled: true });
  await press('No promotional price');
  await press('2 por');
  screen.getByText(/^Promotional price must be filled/);
  await type('promotionalPrice', '990');
  screen.getByText('This value must be less than the regular price');
  await press('Save');
  await press('Save');
  expect(speak.mock.calls.slice(-3)).toEqual(
    Array(3).fill(['This value must be less than the regular price']),
  );
  expect(getRoute()).toBe(DETAILS);

  await type('prices.0.item', '1250');
  expect(screen.queryByText('This value must be less than the regular price')).toBeNull();
  await press('Save');
  expect(await getStored()).toEqual([
    { field: 'PRICE_TAG_TYPE', stringValue: '2 por' },
    { field: 'PRICES', floatListValue: [12.5, 9.9] },
  ]);
});

test.each<[string, Partial<ResultItem>, Partial<ResultScreenConfig>]>([
  ['hidden', { facingTotal: 10000, facingCmPallet: -1 }, { visibleFields: ['FACING_SHELF'] }],
  ['read-only', { facingPallet: 2.5 }, { readOnlyFields: ['FACING_PALLET'] }],
  [
    'left out because all places are counted together',
    { facingPallet: 2.5, facingTotal: 3 },
    {
      visibleFields: [...SHELF_AND_PALLET, 'FACING_TOTAL'],
    },
  ],
  ['of an unchecked place', { facingPallet: 2.5, presencePallet: false }, {}],
  ['a second price', { prices: [9.5, 0] }, {}],
  ['a price that a group of products does not need', { prices: [0], type: 'GROUPING' }, {}],
  [
    'a promotional price without a promotion',
    { promotionalPrice: 0 },
    {
      isPromotionalTagsEnabled: true,
    },
  ],
])('a wrong value does not block saving when it is %s', async (_case, item, config) => {
  await open({ presenceTotal: true, ...item }, config);
  const field = config.visibleFields?.includes('FACING_TOTAL') ? 'facingTotal' : 'facing';
  await type(field, '7');
  await press('Save');
  expect(getRoute()).toBe(LIST);
});

test('a result to look at has no way to save', async () => {
  await open({}, { resultType: ResultScreenType.VISUALIZATION });
  expect(screen.queryByText('Save')).toBeNull();
  fireEvent.press(screen.getByTestId('result-form-facing'));
  await press('Back');
  expect(getRoute()).toBe(LIST);
});

test('messages speak the language of the moment', async () => {
  await open();
  await act(() => i18n.changeLanguage('de'));
  await type('facing', '10000');
  screen.getByText('Geben Sie höchstens 9999 ein');
  await act(() => i18n.changeLanguage('en'));
});
