import { amount, number, optional, text } from '@/services/rest/fields';

/** Stands for a value that can't be read. */
const ODD = 'odd';

test.each([
  { sent: null, read: ['', 0, undefined] },
  { sent: 5511987654321, read: ['5511987654321', 5511987654321, 5511987654321] },
  { sent: '45.20', read: ['45.20', 45.2, 45.2] },
  { sent: ' ', read: [' ', 0, undefined] },
  // Whether this means 1.5 or 1500 depends on a country that nobody names.
  { sent: '1,500', read: ['1,500', ODD, ODD] },
  { sent: 'Infinity', read: ['Infinity', ODD, ODD] },
  { sent: true, read: [ODD, ODD, ODD] },
])('text, amount and number of %j', ({ sent, read }) => {
  const results = [text, amount, optional(number)].map((field) => field.safeParse(sent));
  expect(results.map(({ success, data }) => (success ? data : ODD))).toEqual(read);
});
