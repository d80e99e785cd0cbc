import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { Radio } from '@/ui/components/Radio';
import { LightTheme } from '@/ui/theme/LightTheme';

const { radioButton, radioButtonDisabled } = LightTheme;

test.each([
  { checked: true, readonly: true, border: radioButton, dot: radioButton },
  { checked: true, disabled: true, border: radioButtonDisabled, dot: radioButtonDisabled },
  { checked: false, disabled: true, border: radioButtonDisabled, dot: undefined },
])('takes no press: %j', ({ border, dot, ...props }) => {
  const onChange = jest.fn();
  render(<Radio label="Cash" value="cash" onChange={onChange} {...props} />);
  const circle = screen.getByTestId('radio-container');
  fireEvent.press(circle);
  fireEvent.press(screen.getByText('Cash'));
  expect(onChange).not.toHaveBeenCalled();

  const colorOf = (view: ReactTestInstance, key: 'borderColor' | 'backgroundColor') =>
    StyleSheet.flatten(view.props.style)[key];
  expect(colorOf(circle, 'borderColor')).toBe(border);
  expect(colorOf(circle.children[0] as ReactTestInstance, 'backgroundColor')).toBe(dot);
});

test('reports presses on circle and label, and leaves the choice to its caller', () => {
  const onChange = jest.fn();
  render(<Radio testID="cash" label="Cash" value={7} checked onChange={onChange} />);
  fireEvent.press(screen.getByTestId('cash'));
  fireEvent.press(screen.getByText('Cash'));
  expect(onChange.mock.calls).toEqual([
    [true, 7],
    [true, 7],
  ]);
});
