import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { memo, type ComponentProps } from 'react';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { AnimatedChevronIcon } from '@/ui/components/AnimatedChevronIcon';
import { CardAccordion } from '@/ui/components/cards/CardAccordion';
import { CardFooterButton } from '@/ui/components/cards/CardFooterButton';

jest.useFakeTimers();

const onAnimationChange = jest.fn();
const getReports = () => onAnimationChange.mock.calls.flat();
beforeEach(() => onAnimationChange.mockClear());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const measure = (height: number) =>
  fireEvent(screen.getByTestId('accordion-content'), 'layout', {
    nativeEvent: { layout: { height } },
  });
/** The height of the frame that clips the content: the first element of a footer accordion. */
const getHeight = () => {
  const accordion = screen.toJSON() as ReactTestRendererJSON;
  return getAnimatedStyle(accordion.children?.[0] as never).height;
};

type AccordionProps = Partial<ComponentProps<typeof CardAccordion>>;

async function drawClosed(props: AccordionProps = {}) {
  const draw = (changes: AccordionProps) => (
    <CardAccordion onAnimationChange={onAnimationChange} {...props} {...changes} />
  );
  const { rerender } = render(draw({}));
  measure(100);
  await pass(600);
  return (changes: AccordionProps) => rerender(draw(changes));
}

test('an accordion opens in 500 ms and grows with its content', async () => {
  const redraw = await drawClosed();
  expect([getHeight(), getReports()]).toEqual([0, [true, false]]);

  redraw({ isOpen: true });
  await pass(250);
  expect(getHeight()).toBeGreaterThan(0);
  expect(getHeight()).toBeLessThan(100);
  expect(getReports()).toEqual([true, false, true]);
  await pass(300);
  expect([getHeight(), getReports()]).toEqual([100, [true, false, true, false]]);

  measure(160);
  await pass(250);
  expect(getHeight()).toBeLessThan(160);
  await pass(300);
  expect(getHeight()).toBe(160);
});

test('an interrupted animation reports no end', async () => {
  const redraw = await drawClosed();
  onAnimationChange.mockClear();
  for (const isOpen of [true, false, true]) {
    redraw({ isOpen });
    await pass(200);
  }
  expect(getReports()).toEqual([true, true, true]);
  await pass(400);
  expect([getHeight(), getReports()]).toEqual([100, [true, true, true, false]]);
});

test('the handler of the last drawing hears of the end, in a memoised accordion too', async () => {
  const Accordion = memo(CardAccordion);
  const reports: string[] = [];
  const draw = (drawing: string) => (
    <Accordion onAnimationChange={(isAnimating) => reports.push(`${drawing} ${isAnimating}`)} />
  );
  const { rerender } = render(draw('first'));
  rerender(draw('second'));
  await pass(600);
  expect(reports).toEqual(['first true', 'second false']);
});

test('without animation, and disabled, it is open at once and still reports the end', async () => {
  const redraw = await drawClosed({ instantAnimation: true, disabled: true });
  onAnimationChange.mockClear();
  redraw({ isOpen: true });
  await pass(20);
  expect([getHeight(), getReports()]).toEqual([100, [true, false]]);
});

test.each(['header', 'footer'] as const)('a disabled %s has no chevron', (variant) => {
  const { rerender } = render(<CardAccordion variant={variant} label="Criteria" />);
  expect(screen.UNSAFE_queryAllByType(AnimatedChevronIcon)).toHaveLength(1);
  rerender(<CardAccordion variant={variant} label="Criteria" disabled />);
  expect(screen.UNSAFE_queryAllByType(AnimatedChevronIcon)).toHaveLength(0);
  expect(screen.getByText('Criteria')).toBeTruthy();
});

test('the chevron turns half round, counter-clockwise, and back', async () => {
  const { rerender } = render(<AnimatedChevronIcon />);
  const getTurn = () => getAnimatedStyle(screen.root as never).transform;
  for (const [isOpen, rotate] of [
    [true, '-180deg'],
    [false, '0deg'],
  ] as const) {
    rerender(<AnimatedChevronIcon isOpen={isOpen} />);
    await pass(400);
    expect(getTurn()).toEqual([{ rotate }]);
  }
});

test('a footer button takes no presses while it is disabled', () => {
  const onPress = jest.fn();
  const { rerender } = render(<CardFooterButton label="Details" disabled onPress={onPress} />);
  fireEvent.press(screen.getByText('Details'));
  expect(onPress).not.toHaveBeenCalled();
  rerender(<CardFooterButton label="Details" onPress={onPress} />);
  fireEvent.press(screen.getByText('Details'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
