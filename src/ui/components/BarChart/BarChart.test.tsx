import { fireEvent, render, screen } from '@testing-library/react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Rect, Svg, Text } from 'react-native-svg';
import { BarChart } from '@/ui/components/BarChart/BarChart';
import { getValueTicks } from '@/ui/components/BarChart/getValueTicks';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';

const MONTHS = [
  { x: 'May', y: 50 },
  { x: 'June', y: 60 },
  { x: 'July', y: 75 },
];
const plain = { width: 60, fill: '#C7DFFD' };
const wide = { width: 65, fill: '#3F7BD7' };

const chart = (data: typeof MONTHS) => (
  <GestureHandlerRootView>
    <ThemeProvider initialScheme="light">
      <BarChart data={data} />
    </ThemeProvider>
  </GestureHandlerRootView>
);
const bars = () =>
  screen.UNSAFE_getAllByType(Rect).map(({ props: { width, fill } }) => ({ width, fill }));
const texts = () => screen.UNSAFE_getAllByType(Text).map(({ props }) => props.children);

test('the last bar is selected until another is pressed', () => {
  render(chart(MONTHS));
  expect(bars()).toEqual([plain, plain, wide]);
  expect(texts()).toEqual([0, 40, 80, 'May', 'June', 'July', '75 PTS']);

  fireEvent(screen.UNSAFE_getAllByType(Rect)[0], 'pressIn');
  expect(bars()).toEqual([wide, plain, plain]);
  expect(texts()).toEqual([0, 40, 80, 'May', '50 PTS', 'June', 'July']);

  fireEvent.press(screen.getByRole('button', { name: 'June, 60 PTS', selected: false }));
  expect(bars()).toEqual([plain, wide, plain]);
});

test('the selection does not follow later data', () => {
  render(chart([]));
  screen.rerender(chart(MONTHS));
  expect(bars()).toEqual([wide, plain, plain]);
});

test('the chart is as wide as the window and 220 high', () => {
  render(chart(MONTHS));
  const [axis, plot] = screen.UNSAFE_getAllByType(Svg).map(({ props }) => props);
  expect(axis.width + plot.width).toBe(750);
  expect(axis.height).toBe(220);
});

test.each([
  { maximum: 75, ticks: [0, 40, 80] },
  { maximum: 100, ticks: [0, 50, 100] },
  { maximum: 101, ticks: [0, 100, 200] },
  { maximum: 0, ticks: [0, 1, 2] },
])('three round ticks reach up to $maximum', ({ maximum, ticks }) => {
  expect(getValueTicks(maximum, 3)).toEqual(ticks);
});
