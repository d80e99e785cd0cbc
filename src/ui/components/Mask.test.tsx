import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import '@/i18n/i18n';
import { Mask } from '@/ui/components/Mask';

test.each<[ComponentProps<typeof Mask>, object]>([
  [{}, { opacity: 0.7, backgroundColor: '#000000', position: 'absolute', top: 0, bottom: 0 }],
  [
    { opacity: 'thin', color: 'white' },
    { opacity: 0.3, backgroundColor: '#FFFFFF' },
  ],
  [
    { opacity: 'thick', color: '#123456' },
    { opacity: 0.9, backgroundColor: '#123456' },
  ],
  [{ opacity: 0 }, { opacity: 0 }],
])('%j draws %j', (props, style) => {
  render(<Mask visible {...props} />);
  expect(StyleSheet.flatten(screen.getByTestId('mask').props.style)).toMatchObject(style);
});

test('a press closes it only when allowed, until visible changes', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Mask visible onPress={onPress} />);
  fireEvent.press(screen.getByTestId('mask'));
  expect(onPress).not.toHaveBeenCalled();
  expect(screen.queryByRole('button')).toBeNull();

  rerender(<Mask visible allowClose onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(onPress.mock.calls).toEqual([[false]]);
  expect(screen.queryByTestId('mask')).toBeNull();

  rerender(<Mask allowClose />);
  rerender(<Mask visible allowClose />);
  expect(screen.getByTestId('mask')).toBeTruthy();
});
