import { createScoreStatusLabel } from '@/perfect_store/scores/standings/createScoreStatusLabel';
import { getProgressbarLightDarkModeColor } from '@/perfect_store/scores/standings/getProgressbarLightDarkModeColor';
import { getStatusColor, type ScoreRule } from '@/perfect_store/scores/standings/getStatusColor';
import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { Color } from '@/ui/theme/Color';

test('a standing has a label and a colour only under its exact name', () => {
  const label = createScoreStatusLabel('Warning');
  expect(label && ScoreStatusLabel[label]).toBe('WARNING');
  expect(getProgressbarLightDarkModeColor(label, 'dark')).toBe(Color.YELLOW_200);
  expect(createScoreStatusLabel('warning')).toBeUndefined();
  expect(getProgressbarLightDarkModeColor(undefined, 'light')).toBeUndefined();
});

test.each<[number, ScoreRule | undefined, string]>([
  [33.99, undefined, Color.RED_600],
  [34, undefined, Color.YELLOW_300],
  [67, undefined, Color.GREEN_500],
  [10, 'PERFECT_STORE', Color.GREEN_500],
])('score %d with rule %s', (score, rule, color) => {
  expect(getStatusColor(score, rule)).toBe(color);
});
