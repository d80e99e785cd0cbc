import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import '@/i18n/i18n';
import { PerfectStoreConsolidatedTooltip } from '@/perfect_store/scores/PerfectStoreConsolidatedTooltip';
import { PerfectStoreDateHeader } from '@/perfect_store/scores/PerfectStoreDateHeader';
import { PointAchievedFraction } from '@/perfect_store/scores/PointAchievedFraction';
import { ScoreBreakdownInfo } from '@/perfect_store/scores/ScoreBreakdownInfo';
import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { changeBrowserPhone } from '@/platform/browserPhone';

const speak = (languageCode: string) =>
  changeBrowserPhone({ locales: [{ languageCode, languageTag: languageCode }] });
afterEach(() => speak('en'));

const date = '2024-03-05T23:59:00-11:00';
test.each<[string, string, Partial<ComponentProps<typeof PerfectStoreDateHeader>>]>([
  ['en', 'March 05 | Tuesday', {}],
  ['en', 'Daily | Mar 05 | Tuesday', { shortDate: true, showStrategyTypeLabel: true }],
  ['en', `Consolidated | ${date}`, { consolidationEnabled: true, showStrategyTypeLabel: true }],
  ['en', date, { formatTitleAsDate: false }],
  ['pt', '05 de março | terça-feira', {}],
])('in %s a score is headed "%s"', (languageCode, caption, options) => {
  speak(languageCode);
  render(<PerfectStoreDateHeader title={date} {...options} />);
  expect(screen.getByText(caption)).toBeTruthy();
});

test('a date that nobody can read is left out', () => {
  render(<PerfectStoreDateHeader title="soon" employeeName="Ana" />);
  expect(screen.getAllByText(/./).map(({ children }) => children[0])).toEqual(['Ana']);
});

const status = { color: 'red', label: ScoreStatusLabel.WARNING, labelMobile: '' };
test.each([
  [status, false, 'Attention'],
  [{ ...status, labelMobile: 'Nearly' }, true, 'Nearly'],
  [status, true, 'Score performed'],
])('points of standing %j, default label %s: %s', (given, useDefaultLabel, caption) => {
  render(
    <PointAchievedFraction
      score={{ top: '45.5', bottom: '100', status: given }}
      useDefaultLabel={useDefaultLabel}
    />,
  );
  expect(['45.50', '/100', caption].every((text) => screen.getByText(text))).toBe(true);
});

test('a score without a breakdown has scored nothing', () => {
  render(<ScoreBreakdownInfo score={{ bottom: '40' }} showMaxScore />);
  expect(screen.getAllByTestId('labeled-score-value').map(({ children }) => children[0])).toEqual([
    '0/40',
    '+0',
  ]);
});

test('a formula explains itself when pressed, unless it is disabled', () => {
  const formula = { type: 'AVERAGE of pillars', tip: 'All pillars count alike.' };
  const onPress = jest.fn();
  const draw = (disabled: boolean) => (
    <PerfectStoreConsolidatedTooltip
      consolidationFormula={formula}
      boldFirstWord
      disabled={disabled}
      onPress={onPress}
    />
  );
  const { rerender } = render(draw(true));
  fireEvent.press(screen.getByText('AVERAGE '));
  expect(screen.queryByText(formula.tip)).toBeNull();

  rerender(draw(false));
  fireEvent.press(screen.getByText('AVERAGE '));
  expect(screen.getByText(formula.tip)).toBeTruthy();
  expect(onPress).toHaveBeenCalledTimes(1);
});
