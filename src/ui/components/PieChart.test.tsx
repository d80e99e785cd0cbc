import { render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import { PieChart } from '@/ui/components/PieChart';
import { LightTheme } from '@/ui/theme/LightTheme';

test.each([
  [
    [2, 1, 1],
    ['green', 'blue', 'yellow'],
  ],
  [[0, 3, 0], ['blue']],
  [[0, 0, 0], [LightTheme.progressBarBackground]],
])('the slices of %j keep their colours', (values, colors) => {
  const data = values.map((y, x) => ({ x, y }));
  render(<PieChart data={data} colorScale={['green', 'blue', 'yellow']} width={80} />);
  const slices = screen.UNSAFE_getAllByType(Path).map(({ props }) => props);
  expect(slices.map(({ fill }) => fill)).toEqual(colors);
  expect(slices.every(({ d }) => d.startsWith('M') && !d.includes('NaN'))).toBe(true);
});
