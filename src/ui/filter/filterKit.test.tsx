import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import '@/i18n/i18n';
import { Styles as FilterChipStyles } from '@/ui/components/FilterChip.styles';
import { FilterButton } from '@/ui/filter/FilterButton';
import { FilterGroup } from '@/ui/filter/FilterGroup';
import { FilterList } from '@/ui/filter/FilterList';
import type { FilterOption } from '@/ui/filter/FilterOption';
import { OrderByCriteria } from '@/ui/filter/OrderByCriteria';
import { OrderByModal } from '@/ui/filter/OrderByModal';
import { PerfectStoreStar } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

const createOptions = (count: number): FilterOption[] =>
  Array.from({ length: count }, (_, id) => ({ id, title: `City ${id}` }));
const countChips = () => screen.queryAllByTestId('filter-chip').length;
const press = (text: string) => fireEvent.press(screen.getByText(text));
const onChange = jest.fn();

beforeEach(() => onChange.mockClear());

test('a list shows six options until the user asks for more', () => {
  const onToggle = jest.fn();
  const draw = (count: number) => (
    <FilterList
      data={createOptions(count)}
      onChange={onChange}
      onShowAllOrLessTogglePress={onToggle}
    />
  );
  const { rerender } = render(draw(6));
  expect([countChips(), screen.queryByText('View more')]).toEqual([6, null]);

  rerender(draw(7));
  expect(countChips()).toBe(6);
  press('View more');
  expect(countChips()).toBe(7);
  press('View less');
  expect(countChips()).toBe(6);
  expect(onToggle.mock.calls).toEqual([[true], [false]]);

  press('View more');
  rerender(draw(6));
  rerender(draw(7));
  expect([countChips(), screen.queryByText('View less')]).toEqual([6, null]);
});

test('a press reports a new list, whether anything is chosen in it, and draws only its option', () => {
  const given = createOptions(2);
  function Caller() {
    const [data, setData] = useState(given);
    onChange.mockImplementation(setData);
    return <FilterList data={data} onChange={onChange} />;
  }
  render(<Caller />);
  const drawChip = jest.spyOn(FilterChipStyles.prototype, 'get');
  press('City 1');
  expect(drawChip.mock.calls.every(([isFocused]) => isFocused)).toBe(true);
  press('City 1');
  const [first, second] = onChange.mock.calls;
  expect(first).toEqual([
    [
      { id: 0, title: 'City 0' },
      { id: 1, title: 'City 1', focused: true },
    ],
    true,
  ]);
  expect(second[1]).toBe(false);
  expect(given).toEqual(createOptions(2));
});

test('a group marks its title from the press on, and follows its data', () => {
  const draw = (data?: FilterOption[], showNotification?: boolean) => (
    <FilterGroup title="City" data={data} showNotification={showNotification} onChange={onChange} />
  );
  const { rerender } = render(draw());
  expect(screen.toJSON()).toBeNull();
  rerender(draw([]));
  expect(screen.toJSON()).toBeNull();

  rerender(draw(createOptions(7)));
  expect(screen.queryByTestId('dot')).toBeNull();
  press('City 1');
  expect(screen.queryByTestId('dot')).toBeTruthy();
  rerender(draw(createOptions(7)));
  expect(screen.queryByTestId('dot')).toBeNull();

  press('View more');
  expect(countChips()).toBe(7);
  const chosen = createOptions(8).map((option) => ({ ...option, focused: true }));
  rerender(draw(chosen));
  expect([countChips(), screen.queryByText('View more')]).toEqual([6, expect.anything()]);
  expect(screen.queryByTestId('dot')).toBeTruthy();
  rerender(draw(chosen, false));
  expect(screen.queryByTestId('dot')).toBeNull();
});

test.each([
  [{}, undefined],
  [{ hideZeroCount: false }, '0'],
  [{ count: 99 }, '99'],
  [{ count: 100 }, '99+'],
])('the badge of a filter button with %j is %s', (props, badge) => {
  render(<FilterButton {...props} />);
  expect(screen.queryByText(/\d/)?.children.join('')).toBe(badge);
});

test('a disabled filter button is invisible and takes no press', () => {
  const onPress = jest.fn();
  const { rerender } = render(<FilterButton disabled onPress={onPress} />);
  const button = screen.getByTestId('filter-button');
  fireEvent.press(button);
  expect(StyleSheet.flatten(button.props.style).opacity).toBe(0);
  expect(onPress).not.toHaveBeenCalled();
  rerender(<FilterButton onPress={onPress} />);
  fireEvent.press(button, 'event');
  expect(onPress.mock.calls).toEqual([['event']]);
});

test('the sort sheet reports a criterion, and a press beside it, and stays', () => {
  const onPress = jest.fn();
  const onClose = jest.fn();
  const data = [
    { id: 'name', label: 'A-Z', text: 'By name', focused: true },
    { id: 'score', label: <PerfectStoreStar width={30} />, text: 'By score', focused: false },
  ];
  render(<OrderByModal data={data} onPress={onPress} onClose={onClose} />);
  expect(screen.getAllByTestId('dot')).toHaveLength(1);
  const { BLUE_500 } = Color;
  expect(screen.UNSAFE_getByType(PerfectStoreStar).props).toMatchObject({
    width: 30,
    height: 20,
    colors: { body: BLUE_500, star: BLUE_500 },
  });

  press('By score');
  fireEvent.press(screen.getByTestId('mask'));
  expect([onPress.mock.calls, onClose.mock.calls]).toEqual([[['score']], [[false]]]);
  expect(screen.queryByTestId('mask')).toBeNull();
  expect(screen.getByText('Sort by')).toBeTruthy();
});

test('a criterion without a caption has no selection dot', () => {
  render(<OrderByCriteria label="A-Z" selected />);
  expect(screen.queryByTestId('dot')).toBeNull();
});
