import { render, screen, within } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ErrorResult, Result } from '@/ui/components/results/Result';
import { LightTheme } from '@/ui/theme/LightTheme';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

const getStyle = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);
const getTexts = () =>
  [SubtitleSmallText, BodyText].map((type) => screen.UNSAFE_queryByType(type)?.props);

test('without properties it shows its star and an empty description, no title', () => {
  render(<Result />);
  expect(getStyle('result-icon').backgroundColor).toBe(LightTheme.corporateBlack300);
  expect(within(screen.getByTestId('result-icon')).UNSAFE_getByProps({ width: 48 })).toBeTruthy();
  expect(getTexts()).toEqual([undefined, expect.objectContaining({ children: undefined })]);
  expect(getStyle('result').height).toBeUndefined();
});

test('a variant keeps its status, and only the caller colours its circle otherwise', () => {
  const forced: object = { status: 'success' };
  const { rerender } = render(<ErrorResult {...forced} fullpage />);
  expect(getStyle('result-icon').backgroundColor).toBe(LightTheme.immersiveRed500);
  expect(getStyle('result').height).toBe('100%');

  const style = { circle: { backgroundColor: 'navy' }, title: { color: 'teal' } };
  rerender(<ErrorResult title="Not sent" description="Try again" style={style} />);
  expect(getStyle('result-icon').backgroundColor).toBe('navy');
  expect(getTexts()).toEqual([
    { align: 'center', color: 'teal', children: 'Not sent' },
    { align: 'center', color: LightTheme.textColor, children: 'Try again' },
  ]);
});
