import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { ReactTestInstance, ReactTestRendererJSON } from 'react-test-renderer';
import { Checkbox } from '@/ui/components/Checkbox';
import { FilterChip } from '@/ui/components/FilterChip';
import { Input } from '@/ui/components/Input';
import { Switch } from '@/ui/components/Switch';
import { Calendar, Check } from '@/ui/icons/IconsIndex';
import { LightTheme } from '@/ui/theme/LightTheme';

jest.useFakeTimers();

// Colours in the form that animations give them.
const BLUE_500 = 'rgba(70, 147, 248, 1)';
const BLACK_300 = 'rgba(163, 171, 189, 1)';

const styleOf = ({ props }: ReactTestInstance) => StyleSheet.flatten(props.style);
const countCheckMarks = () => screen.UNSAFE_queryAllByType(Check).length;

describe('FilterChip', () => {
  const {
    filterChipColor,
    filterChipFocusColor,
    filterChipFocusBackground,
    filterChipDisabledColor,
    filterChipDisabledBackground,
  } = LightTheme;

  test.each([
    [false, false, filterChipColor, 'transparent', filterChipColor],
    [true, false, filterChipColor, filterChipFocusBackground, filterChipFocusColor],
    [false, true, filterChipDisabledBackground, 'transparent', filterChipDisabledColor],
    [true, true, filterChipDisabledColor, filterChipDisabledBackground, filterChipDisabledColor],
  ])('focused %s, disabled %s', (focus, disabled, borderColor, backgroundColor, color) => {
    render(
      <FilterChip
        id={1}
        text="Rio"
        focus={focus}
        disabled={disabled}
        showIcon
        Icon={<Calendar />}
      />,
    );
    expect(styleOf(screen.getByTestId('filter-chip'))).toMatchObject({
      borderColor,
      backgroundColor,
    });
    expect(styleOf(screen.getByText('Rio')).color).toBe(color);
    expect(screen.UNSAFE_queryAllByType(Calendar).map(({ props }) => props)).toEqual(
      focus ? [expect.objectContaining({ color: filterChipFocusColor, width: 13 })] : [],
    );
  });

  test('changes its look with a press until the caller changes it', () => {
    const onPress = jest.fn();
    const draw = (props: object) => (
      <FilterChip id="rio" text="Rio" showIcon onPress={onPress} {...props} />
    );
    const { rerender } = render(draw({}));
    fireEvent.press(screen.getByText('Rio'));
    expect([countCheckMarks(), onPress.mock.calls]).toEqual([1, [['rio']]]);
    rerender(draw({ text: 'Rio de Janeiro' }));
    expect(countCheckMarks()).toBe(1);

    rerender(draw({ focus: true }));
    rerender(draw({ focus: false, disabled: true }));
    expect(countCheckMarks()).toBe(0);
    fireEvent.press(screen.getByText('Rio'));
    expect([countCheckMarks(), onPress.mock.calls.length]).toEqual([0, 1]);
  });
});

describe('Checkbox', () => {
  const { radioButton, radioButtonDisabled } = LightTheme;

  test.each([
    [{ readonly: true }, undefined, 0],
    [{ readonly: true, checked: true }, radioButton, 1],
    [{ disabled: true }, radioButtonDisabled, 0],
    [{ disabled: true, checked: true }, radioButtonDisabled, 1],
  ])('%j takes no press and is filled with %s', (props, backgroundColor, checkMarks) => {
    const onChange = jest.fn();
    render(<Checkbox label="Shelf" onChange={onChange} {...props} />);
    const box = screen.getByTestId('checkbox-readonly');
    fireEvent.press(box);
    expect(onChange).not.toHaveBeenCalled();
    expect(styleOf(box).backgroundColor).toBe(backgroundColor);
    expect(countCheckMarks()).toBe(checkMarks);
  });

  test('each press on the box, not on the label, turns it over', () => {
    const onChange = jest.fn();
    const draw = (checked: boolean) => (
      <Checkbox label="Shelf" value={7} checked={checked} onChange={onChange} />
    );
    const { rerender } = render(draw(false));
    fireEvent.press(screen.getByText('Shelf'));
    fireEvent.press(screen.getByRole('checkbox', { checked: false, name: 'Shelf' }));
    fireEvent.press(screen.getByRole('checkbox', { checked: true }));
    expect(onChange.mock.calls).toEqual([
      [true, 7],
      [false, 7],
    ]);

    rerender(draw(true));
    expect(countCheckMarks()).toBe(1);
  });
});

test('an input starts empty whatever it is given, and reports each change', () => {
  const onChange = jest.fn();
  const given = { value: 'beer' };
  render(<Input testID="search" {...given} onChange={onChange} />);
  const field = screen.getByTestId('search');
  expect(field.props.value).toBe('');
  fireEvent.changeText(field, 'water');
  expect(field.props.value).toBe('water');
  expect(onChange.mock.calls).toEqual([['water']]);
});

test.each([
  { startsOn: true, slide: -24 },
  { startsOn: false, slide: 24 },
])('a switch slides only when its caller changes it: %j', async ({ startsOn, slide }) => {
  const onValueChange = jest.fn();
  const draw = (value: boolean) => <Switch value={value} onValueChange={onValueChange} />;
  const { rerender } = render(draw(startsOn));
  const getThumb = () => {
    const [frame] = (screen.toJSON() as ReactTestRendererJSON).children as ReactTestRendererJSON[];
    const { transform, backgroundColor } = getAnimatedStyle(frame.children?.[1] as never);
    return { slide: (transform as { translateX: number }[])[0].translateX, backgroundColor };
  };
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  const [colorBefore, colorAfter] = startsOn ? [BLUE_500, BLACK_300] : [BLACK_300, BLUE_500];

  fireEvent.press(screen.getByRole('switch', { checked: startsOn }));
  await pass(400);
  expect(onValueChange.mock.calls).toEqual([[!startsOn]]);
  expect(getThumb()).toEqual({ slide: 0, backgroundColor: colorBefore });

  rerender(draw(!startsOn));
  await pass(150);
  expect(Math.abs(getThumb().slide)).toBeLessThan(24);
  await pass(200);
  expect(getThumb()).toEqual({ slide, backgroundColor: colorAfter });
});
