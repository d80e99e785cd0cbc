import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Modal, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import {
  BottomSheetHeader,
  Button,
  Checkbox,
  Dropdown,
  InputField,
  MetricsCard,
  Pagination,
  ProgressBar,
  Radio,
  SearchField,
  Tag,
  theme,
  Toggle,
} from '@/ui/tokens/TokenKitIndex';
import { sheetTypes, type SheetType } from '@/ui/tokens/components/BottomSheetHeader/sheetTypes';
import { ThemeProvider } from '@/ui/tokens/foundation/ThemeProvider';
import { darkTheme } from '@/ui/tokens/foundation/themes';

const { colors } = theme;
const getStyle = (role: Parameters<typeof screen.getByRole>[0]) =>
  StyleSheet.flatten(screen.getByRole(role).props.style) as ViewStyle;

test.each<[string, ReactElement, string, string | undefined]>([
  ['primary', <Button key="" label="Save" />, 'Save', colors.buttonAccentBg],
  ['loading', <Button key="" label="Save" loading />, 'Submitting...', colors.buttonAccentBgHover],
  [
    'disabled and loading',
    <Button key="" label="Save" loading disabled />,
    'Submitting...',
    colors.backgroundDisabled,
  ],
  ['link', <Button key="" label="Save" variant="link" disabled />, 'Save', 'transparent'],
])('a button that is %s', (_, button, text, backgroundColor) => {
  render(button);
  expect(screen.getByText(text)).toBeTruthy();
  expect(getStyle('button').backgroundColor).toBe(backgroundColor);
});

test('a loading button takes no press, hides what trails, and tells screen readers', () => {
  const onPress = jest.fn();
  render(<Button label="Save" loading trailingIcon={<Text>icon</Text>} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save', disabled: true, busy: true }));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByText('icon')).toBeNull();
});

test('only a choice answers for the dropdown; every other way out leaves it as it is', () => {
  const onSelect = jest.fn();
  render(
    <Dropdown
      label="Brand"
      placeholder="Select"
      value=""
      onSelect={onSelect}
      renderOptions={(choose) => <Radio label="Solvita" onPress={() => choose('solvita')} />}
    />,
  );
  expect(screen.getByText('Select')).toBeTruthy();
  const open = () => fireEvent.press(screen.getByRole('button', { name: 'Brand' }));
  for (const name of ['Confirmar', 'Cancelar', 'Fechar']) {
    open();
    fireEvent.press(screen.getByRole('button', { name }));
    expect(screen.queryByRole('radio')).toBeNull();
  }
  open();
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(onSelect).not.toHaveBeenCalled();

  open();
  fireEvent.press(screen.getByRole('radio', { name: 'Solvita' }));
  expect(onSelect).toHaveBeenCalledWith('solvita');
  expect(screen.queryByRole('radio')).toBeNull();
});

test('a text field shows an error before its focus, and its caller has the last word', () => {
  const getBorder = () => {
    const box = StyleSheet.flatten(screen.getByLabelText('Name').parent?.parent?.props.style);
    return [box.borderColor, box.borderWidth];
  };
  const { rerender } = render(<InputField label="Name" />);
  expect(getBorder()).toEqual([colors.borderPrimary, 1]);
  fireEvent(screen.getByLabelText('Name'), 'focus');
  expect(getBorder()).toEqual([colors.borderBrand, 2]);
  rerender(<InputField label="Name" error />);
  expect(getBorder()).toEqual([colors.borderError, 1]);

  rerender(<InputField label="Name" inputProps={{ onBlur() {}, maxLength: 50 }} />);
  fireEvent(screen.getByLabelText('Name'), 'blur');
  expect(getBorder()).toEqual([colors.borderBrand, 2]);
  expect(screen.getByLabelText('Name').props.maxLength).toBe(50);
});

test('a search can be cleared while it has a text and is not locked', () => {
  const onChangeText = jest.fn();
  const { rerender } = render(<SearchField value="milk" onChangeText={onChangeText} />);
  fireEvent.press(screen.getByRole('button', { name: 'Limpar seleção' }));
  expect(onChangeText).toHaveBeenCalledWith('');
  rerender(<SearchField value="milk" disabled />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('choices tell their state and leave it to their caller', () => {
  const onValueChange = jest.fn();
  render(
    <View>
      <Checkbox checked indeterminate />
      <Radio label="Grape" checked disabled onPress={onValueChange} />
      <Toggle value label="Organic" onValueChange={onValueChange} />
    </View>,
  );
  expect(screen.getByRole('checkbox', { name: 'Checkbox', checked: 'mixed' })).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'Grape', checked: true, disabled: true }));
  fireEvent.press(screen.getByRole('switch', { name: 'Organic', checked: true }));
  expect(onValueChange.mock.calls).toEqual([[false]]);
});

test('only some kinds of sheets have an alert line', () => {
  const alert = { showAlert: true, alertText: '3 photos' };
  const { rerender } = render(<BottomSheetHeader {...alert} type="Info" />);
  expect(screen.queryByText('3 photos')).toBeNull();
  rerender(<BottomSheetHeader {...alert} type="Error" />);
  expect(StyleSheet.flatten(screen.getByText('3 photos').props.style).color).toBe('#D92D20');
});

test.each(Object.keys(sheetTypes) as SheetType[])('%s: the icon can be seen', (type) => {
  for (const overrideTheme of [theme, darkTheme]) {
    render(
      <ThemeProvider overrideTheme={overrideTheme}>
        <BottomSheetHeader type={type} />
      </ThemeProvider>,
    );
    const icon = screen.UNSAFE_getByType(sheetTypes[type].Icon);
    const circle = StyleSheet.flatten(icon.parent!.props.style);
    expect(icon.props.color).not.toBe(circle.backgroundColor);
    screen.unmount();
  }
});

test('figures are shown within their limits', () => {
  render(
    <>
      <ProgressBar progress={140} />
      <Tag label="Drinks" count={0} />
      <Tag label="Snacks" count={7} closeable />
      <Pagination currentPage={1} totalPages={5} />
      <MetricsCard title="Sales" value={12} trend="down" showFeaturedIcon />
    </>,
  );
  expect(screen.getByText('100%')).toBeTruthy();
  expect(screen.getByText('0')).toBeTruthy();
  expect(screen.queryByText('7')).toBeNull();
  expect(screen.getByText('1 / 5')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Página anterior', disabled: true })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Próxima página', disabled: false })).toBeTruthy();
  expect(screen.getByTestId('trend-down-icon')).toBeTruthy();
  expect(screen.getByTestId('trend-up-icon-container')).toBeTruthy();
});
