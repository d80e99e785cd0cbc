import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { FlatList, StyleSheet } from 'react-native';
import { Tab } from '@/ui/components/Tab/Tab';
import { tabOffset } from '@/ui/components/Tab/tabOffset';
import { LightTheme } from '@/ui/theme/LightTheme';

// With real timers, the list would draw its other tabs between the tests.
jest.useFakeTimers();

const tabs = ['a', 'b', 'c', 'd', 'e'].map((key, index) => ({ key, index, title: `Tab ${key}` }));
const marked = tabs.map((tab) => ({ ...tab, notification: tab.key === 'b' }));

const scrollTo = jest.spyOn(FlatList.prototype, 'scrollToIndex');
const onChange = jest.fn();

beforeEach(() => jest.clearAllMocks());

const getItem = (key: string) =>
  screen.getAllByTestId('tab-item')[tabs.findIndex((tab) => tab.key === key)];
const getActive = () => screen.getAllByRole('tab', { selected: true });
const layOut = () =>
  fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', {
    nativeEvent: { layout: { width: 360, height: 40 } },
  });
const getUnderline = (key: string) =>
  StyleSheet.flatten(getItem(key).props.style).borderBottomColor;

test('opens at the initial tab at once, later glides to the pressed one and reports it', () => {
  render(<Tab data={marked} initialTab="d" onChange={onChange} />);
  expect(scrollTo).not.toHaveBeenCalled();
  layOut();
  expect(getActive()).toEqual([getItem('d')]);
  expect(scrollTo.mock.calls).toEqual([[{ index: 3, viewPosition: 0.5, animated: false }]]);
  expect(within(getItem('b')).getByTestId('dot')).toBeTruthy();

  fireEvent.press(getItem('b'));
  expect(getActive()).toEqual([getItem('b')]);
  expect(scrollTo).toHaveBeenLastCalledWith({ index: 1, viewPosition: 0.5, animated: true });
  expect(onChange.mock.calls).toEqual([['b']]);
  expect(screen.queryByTestId('dot')).toBeNull();

  fireEvent.press(getItem('b'));
  expect(onChange.mock.calls).toEqual([['b'], ['b']]);
});

test('starts at the first tab; a new initial or first tab replaces the pressed one', () => {
  const { rerender } = render(<Tab data={tabs} onChange={onChange} />);
  expect(getActive()).toEqual([getItem('a')]);
  fireEvent.press(getItem('b'));
  rerender(<Tab data={tabs} initialTab="c" onChange={onChange} />);
  expect(getActive()).toEqual([getItem('c')]);

  fireEvent.press(getItem('b'));
  const otherTabs = tabs.map((tab) => (tab.key === 'a' ? { ...tab, key: 'f' } : tab));
  rerender(<Tab data={otherTabs} initialTab="c" onChange={onChange} />);
  expect(getActive()).toEqual([getItem('c')]);
});

test('underlines inactive tabs in the colour of the style, if it gives one', () => {
  const { rerender } = render(<Tab data={tabs} onChange={onChange} />);
  expect([getUnderline('a'), getUnderline('b')]).toEqual([
    LightTheme.tabActiveTextColor,
    LightTheme.tabTextColor,
  ]);
  rerender(
    <Tab data={tabs} style={{ disabledBorderBottomColor: 'transparent' }} onChange={onChange} />,
  );
  expect([getUnderline('a'), getUnderline('b')]).toEqual([
    LightTheme.tabActiveTextColor,
    'transparent',
  ]);
});

test('counts every tab one tab and one gap further on', () => {
  render(<Tab data={tabs} gap={2} onChange={onChange} />);
  const { getItemLayout } = screen.UNSAFE_getByType(FlatList).props;
  expect(getItemLayout(tabs, 3)).toEqual({
    index: 3,
    length: tabOffset,
    offset: 3 * (tabOffset + 2),
  });
});

test('a position outside the list is logged instead of scrolled to', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  render(<Tab data={tabs.slice(3)} onChange={onChange} />);
  layOut();
  expect(scrollTo).not.toHaveBeenCalled();
  expect(log).toHaveBeenCalledWith('Tab scrollToIndex fail for index: 3');
  log.mockRestore();
});
