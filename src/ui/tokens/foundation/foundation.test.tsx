import { renderHook } from '@testing-library/react-native';
import { useColorScheme } from 'react-native';
import {
  colorTokens,
  darkTheme,
  kestruneTheme,
  primitives,
  theme,
  ThemeProvider,
  useTheme,
} from '@/ui/tokens/TokensIndex';

const listColors = (node: object): [string, string][] =>
  Object.entries(node).flatMap(([name, value]) =>
    typeof value === 'string' ? [[name, value] as [string, string]] : listColors(value),
  );

test('all palettes name the same colours, and the two light ones differ in the brand alone', () => {
  const [mirvo, kestrune, dark] = Object.values(colorTokens).map(listColors);
  expect(new Set(mirvo.map(([name]) => name)).size).toBe(314);
  expect(kestrune.map(([name]) => name)).toEqual(mirvo.map(([name]) => name));
  expect(dark.map(([name]) => name)).toEqual(mirvo.map(([name]) => name));
  expect(mirvo.filter(([, color], index) => color !== kestrune[index][1])).toHaveLength(53);
});

test.each([
  ['alphaWhite10', 'rgba(255, 255, 255, 0.1)', 'rgba(12, 14, 18, 0.1)'],
  ['alphaBlack100', '#000000', '#FFFFFF'],
  ['utilityGray200', '#E9EAEB', '#373A41'],
  ['utilityBrand50', '#D8E8FE', '#241F55'],
  ['utilityBrand400Alt', '#5099F9', '#61656C'],
  ['utilityError700', primitives.colors.error['070'], primitives.colors.error['030']],
  ['shadowXs', 'rgba(10, 13, 18, 0.05)', 'transparent'],
  ['shadowSkeumorphicInner', 'rgba(10, 13, 18, 0.05)', 'rgba(12, 14, 18, 0.05)'],
  ['focusRing', '#E9EAEB', '#E9EAEB'],
])('%s is %s, and %s in dark mode', (name, light, dark) => {
  const { mirvo, mirvosDarkmode } = colorTokens;
  const found = [mirvo, mirvosDarkmode].map((each) => Object.fromEntries(listColors(each))[name]);
  expect(found).toEqual([light, dark]);
});

test('a step without a colour of its own lies halfway between its neighbours', () => {
  const { error, yellow } = primitives.colors;
  expect([error['060'], error['070'], error['080']]).toEqual(['#D92D20', '#B5271C', '#912018']);
  expect(yellow['050']).toBe('#E6AE10');
});

test('the theme follows the phone, unless the provider is given one', () => {
  const system = jest.mocked(useColorScheme).mockReturnValue('dark');
  const read = (options?: object) => renderHook(useTheme, options).result.current;
  expect(read()).toBe(theme);
  expect(read({ wrapper: ThemeProvider })).toBe(darkTheme);
  expect(
    read({
      wrapper: (props: object) => <ThemeProvider {...props} overrideTheme={kestruneTheme} />,
    }),
  ).toBe(kestruneTheme);
  system.mockReturnValue('unspecified');
  expect(read({ wrapper: ThemeProvider })).toBe(theme);
});
