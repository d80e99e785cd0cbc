import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Appearance } from 'react-native';
import { createTheme } from '@/ui/theme/createTheme';
import { LightTheme } from '@/ui/theme/LightTheme';
import { margin, padding, StylesFactory } from '@/ui/theme/StylesFactory';
import type { ThemeMode } from '@/ui/theme/Theme';
import { ThemeProvider } from '@/ui/theme/ThemeProvider';
import { useTheme } from '@/ui/theme/useTheme';

function themeWithin(initialScheme?: ThemeMode) {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider initialScheme={initialScheme}>{children}</ThemeProvider>
  );
  return renderHook(useTheme, { wrapper }).result;
}

class Styles extends StylesFactory {
  localTheme = { light: { color: 'white' }, dark: { color: 'black' } };

  get() {
    return { text: this.localTheme[this.mode] };
  }
}

afterEach(() => jest.restoreAllMocks());

test.each([
  { initialScheme: 'light', device: 'dark', mode: 'light' },
  { initialScheme: undefined, device: 'dark', mode: 'dark' },
  { initialScheme: undefined, device: 'unspecified', mode: undefined },
] as const)('$initialScheme on a $device device is $mode', ({ initialScheme, device, mode }) => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue(device);
  const theme = themeWithin(initialScheme);

  expect(theme.current.mode).toBe(mode);
  expect(theme.current.theme).toEqual({ dimens: { dialog_width: 200 }, colors: LightTheme });
});

test('swaps from any mode but light to light', () => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('unspecified');
  const theme = themeWithin();
  const seen = [1, 2, 3].map(() => {
    act(() => theme.current.swapTheme());
    return theme.current.mode;
  });
  expect(seen).toEqual(['light', 'dark', 'light']);

  act(() => theme.current.changeTheme('dark'));
  act(() => theme.current.swapTheme());
  expect(theme.current.mode).toBe('light');
});

test('outside every provider the theme is light, without dimensions, and stays so', () => {
  const { result } = renderHook(useTheme);
  act(() => result.current.swapTheme());
  expect(result.current).toMatchObject({
    mode: 'light',
    theme: { dimens: {}, colors: LightTheme },
  });
  expect(result.current.theme.dimens).toEqual({});
});

test('a style class draws in its mode, and in light when it is given none', () => {
  const theme = createTheme();
  expect(new Styles(theme).get().text.color).toBe('white');
  expect(new Styles(theme, 'dark').get().text.color).toBe('black');
});

test('padding and margin spread one to four lengths like the CSS shorthand', () => {
  expect(padding(4)).toEqual({ paddingVertical: 4, paddingHorizontal: 4 });
  expect(padding(8, 16)).toEqual({ paddingVertical: 8, paddingHorizontal: 16 });
  expect(margin(1, 2, 3)).toEqual({
    marginTop: 1,
    marginRight: 2,
    marginBottom: 3,
    marginLeft: 2,
  });
  expect(padding(1, 2, 3, 4)).toEqual({
    paddingTop: 1,
    paddingRight: 2,
    paddingBottom: 3,
    paddingLeft: 4,
  });
});
