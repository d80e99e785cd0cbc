import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import '@/i18n/i18n';
import { Modal } from '@/ui/components/Modal';
import { LightTheme } from '@/ui/theme/LightTheme';

// With real timers, a button's press lock would last longer than a test.
jest.useFakeTimers();

const noAction = () => {};
const isShown = () => screen.queryByTestId('modal-wrapper') !== null;

test('draws a title, one primary and two secondary buttons, and stays open for an action', () => {
  const keep = jest.fn();
  const actions = [
    { label: 'Keep', onPress: keep },
    { label: 'Discard', onPress: noAction },
    { label: 'Later', onPress: noAction, disabled: true },
  ];
  render(<Modal visible title="Leave?" actions={actions} />);

  const footer = within(screen.getByTestId('modal-action-footer'));
  const backgrounds = footer
    .getAllByRole('button')
    .map((button) => StyleSheet.flatten(button.props.style).backgroundColor);
  expect(backgrounds).toEqual([
    LightTheme.buttonPrimaryColor,
    LightTheme.buttonSecondaryColor,
    LightTheme.buttonSecondaryDisabledColor,
  ]);
  fireEvent.press(footer.getByText('Keep'));
  expect(keep).toHaveBeenCalledTimes(1);
  expect(isShown()).toBe(true);
});

test('its close button hides it until visible turns false, then true', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Modal visible title="Leave?" onPress={onPress} />);
  const event = { nativeEvent: {} };
  fireEvent.press(screen.getByTestId('modal-close-button'), event);
  expect(onPress.mock.calls).toEqual([[false, event]]);

  const seen = [true, false, true].map((visible) => {
    rerender(<Modal visible={visible} title="Leave?" onPress={onPress} />);
    return isShown();
  });
  expect(seen).toEqual([false, false, true]);
});

test.each([true, false])('a press on the mask: closeOnMaskPress %s', (closeOnMaskPress) => {
  const onPress = jest.fn();
  render(<Modal visible closeOnMaskPress={closeOnMaskPress} onPress={onPress} />);
  fireEvent.press(screen.getByTestId('mask'));
  expect(onPress.mock.calls).toEqual(closeOnMaskPress ? [[false]] : []);
  expect(isShown()).toBe(!closeOnMaskPress);
});

test.each([
  { title: undefined, hideClose: true, header: null },
  { title: 'Leave?', hideClose: true, header: 'space-between' },
  { title: undefined, hideClose: false, header: 'flex-end' },
])('header with $title, hideClose $hideClose', ({ title, hideClose, header }) => {
  render(
    <Modal visible title={title} hideClose={hideClose}>
      <Text>Body</Text>
    </Modal>,
  );
  const row = screen.queryByTestId('row');
  expect(row && StyleSheet.flatten(row.props.style).justifyContent).toBe(header);
  expect(screen.queryByTestId('modal-close-button') === null).toBe(hideClose);
  expect(screen.queryByTestId('modal-action-footer')).toBeNull();
});
