import { mountScoreLabel, toFixedIfNecessary } from '@/perfect_store/scores/formatScore';
import { parseStandingRanges } from '@/perfect_store/scores/standingRanges';

test.each([
  [7, '7', '7'],
  [45.5, '45.50', '45.50'],
  [45.004, '45.00', '45'],
  [99.999, '100.00', '100.00'],
])('%d as points and as a label', (value, points, label) => {
  expect([toFixedIfNecessary(value), mountScoreLabel(value)]).toEqual([points, label]);
});

test('no value gives no label', () => {
  expect([mountScoreLabel(undefined), mountScoreLabel(null)]).toEqual([undefined, undefined]);
});

test('the engine sets the ranges that it names, the last one of a kind', () => {
  const standing = { id: 1, color: 'red', start: 0, end: 30, labelMobile: undefined };
  const ranges = parseStandingRanges([
    { ...standing, name: 'Critical' },
    { ...standing, name: 'Critical', end: 35 },
    { ...standing, name: 'critical', end: 99 },
  ]);
  expect([ranges.critical.max, ranges.warning.max, ranges.perfect.max]).toEqual([35, 80, 100]);
});
