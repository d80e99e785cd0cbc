import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';
import { Tooltip } from '@/ui/components/Tooltip';

test('the bubble explains its control until something outside it is touched', () => {
  const onClose = jest.fn();
  const draw = (isVisible: boolean) => (
    <Tooltip isVisible={isVisible} content="Only for viewing" onClose={onClose}>
      <Text>Price</Text>
    </Tooltip>
  );
  const { rerender } = render(draw(false));
  expect(screen.getByText('Price')).toBeTruthy();
  expect(screen.queryByText('Only for viewing')).toBeNull();

  rerender(draw(true));
  fireEvent.press(screen.getByText('Only for viewing'));
  expect(onClose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByTestId('tooltip-outside'));
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(onClose).toHaveBeenCalledTimes(2);
});
