import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { DangerButton } from '@/image_recognition/components/buttons/DangerButton';
import { DangerOutlineButton } from '@/image_recognition/components/buttons/DangerOutlineButton';
import { PrimaryButton } from '@/image_recognition/components/buttons/PrimaryButton';
import { SecondaryButton } from '@/image_recognition/components/buttons/SecondaryButton';
import { Color } from '@/ui/theme/Color';

test.each([
  ['primary', PrimaryButton, undefined, Color.WHITE, undefined],
  ['secondary', SecondaryButton, 0.5, Color.GRAY_900, undefined],
  ['danger', DangerButton, 0.5, Color.WHITE, Color.WHITE],
  ['danger-outline', DangerOutlineButton, 0.5, Color.RED_800, Color.RED_700],
])('a %s button', (name, Button, disabledOpacity, color, disabledColor) => {
  const onPress = jest.fn();
  const getLook = () => ({
    opacity: StyleSheet.flatten(screen.getByTestId('own').props.style).opacity,
    color: StyleSheet.flatten(screen.getByTestId(`${name}-button-text`).props.style).color,
  });
  const { rerender } = render(<Button testID="own" disabled onPress={onPress} />);
  fireEvent.press(screen.getByTestId('own'));
  expect(onPress).not.toHaveBeenCalled();
  expect(getLook()).toEqual({ opacity: disabledOpacity ?? 1, color: disabledColor });

  rerender(<Button testID="own" onPress={onPress} />);
  fireEvent.press(screen.getByTestId('own'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(getLook().color).toBe(color);
});
