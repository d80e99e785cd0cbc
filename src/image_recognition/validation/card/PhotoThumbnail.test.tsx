import { fireEvent, render, screen } from '@testing-library/react-native';
import { PhotoThumbnail } from '@/image_recognition/validation/card/PhotoThumbnail';
import { changeBrowserPhone } from '@/platform/browserPhone';

test('a photo without a thumbnail shows itself', () => {
  changeBrowserPhone({ os: 'android' });
  render(<PhotoThumbnail photo="/documents/item/1.jpg" testID="photo" />);
  const getShown = () => screen.getByTestId('photo').props.source[0].uri;
  expect(getShown()).toBe('file:///documents/item/1_thumb.jpg');

  fireEvent(screen.getByTestId('photo'), 'error', { nativeEvent: { error: 'No such file' } });
  expect(getShown()).toBe('file:///documents/item/1.jpg');
});
