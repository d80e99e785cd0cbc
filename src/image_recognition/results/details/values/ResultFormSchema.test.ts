import { ResultFormSchema } from '@/image_recognition/results/details/values/ResultFormSchema';
import { defaultResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';

const findIssue = (values: object, field: string) =>
  ResultFormSchema.safeParse({ status: 'present', prices: [], ...values }).error?.issues.find(
    ({ path }) => path.join('.') === field,
  )?.message;

beforeEach(() => resultScreenConfig.set(defaultResultScreenConfig));

test.each([
  ['facing', 10000, 'Enter a number less than or equal to 9999'],
  ['facing', 2.5, 'Enter a whole number'],
  ['facing', -1, 'Enter a value greater than 0'],
  ['facing', NaN, 'Invalid number'],
  ['facing', null, undefined],
  ['facingCm', 12.5, undefined],
  ['facingCm', 9999.99, undefined],
  ['facingCmTotal', 10000, 'Enter a number less than or equal to 9999.99'],
  ['promotionalPrice', 0, 'Report a price greanter than R$ 0.00'],
  ['promotionalPrice', 1000000, 'Enter a number less than or equal to 999999.99'],
])('%s %s: %s', (field, value, message) => {
  expect(findIssue({ [field]: value }, field)).toBe(message);
});

const NEEDED = 'Promotional price must be filled when selecting a promotion type';
const TOO_HIGH = 'This value must be less than the regular price';

test.each([
  { promotionalPrice: undefined, message: NEEDED },
  { promotionalPrice: 10, message: TOO_HIGH },
  { promotionalPrice: 9.99 },
  { promotionalPrice: 9, prices: [10, 8], message: TOO_HIGH },
  { promotionalPrice: 10, priceTagType: '' },
  { promotionalPrice: 10, prices: [null] },
  { promotionalPrice: 10, isPromotionalTagsEnabled: false },
  // The prices are compared only if every value has the right type.
  { promotionalPrice: 10, facing: '3' },
])('a promotion has to be cheaper: %j', (given) => {
  const { message, prices = [10], isPromotionalTagsEnabled = true, ...values } = given;
  resultScreenConfig.set({ ...defaultResultScreenConfig, isPromotionalTagsEnabled });
  const form = { priceTagType: '2 por', prices: prices.map((item) => ({ item })), ...values };
  expect(findIssue(form, 'promotionalPrice')).toBe(message);
});
