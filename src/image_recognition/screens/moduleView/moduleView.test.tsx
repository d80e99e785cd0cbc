import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { ModuleViewScreen } from '@/image_recognition/screens/moduleView/ModuleViewScreen';
import { openTestStack } from '@/image_recognition/screens/testStack';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

const settle = () => act(() => jest.advanceTimersByTimeAsync(3000));
const open = async (moduleIndex?: number) => {
  openTestStack(
    { [NavigationRoutes.IMAGE_RECOGNITION_MODULE_VIEW]: ModuleViewScreen },
    { moduleIndex },
  );
  const measure = (testID: string, height: number) =>
    fireEvent(screen.getByTestId(testID), 'layout', { nativeEvent: { layout: { height } } });
  measure('module-image-viewer-container', 800);
  measure('module-bottom-sheet-container', 300);
  await settle();
};
const getArrows = () =>
  ['prev', 'next'].filter((way) => screen.queryByTestId(`module-navigation-${way}-button`));
function getImageHeight(): number {
  let box = screen.getByTestId('module-preview').parent;
  while (box && !box.props.jestAnimatedStyle) box = box.parent;
  return Math.round(getAnimatedStyle(box as never).height as number);
}

beforeEach(() => {
  jest.useFakeTimers();
  // Needs native code, which tests don't have.
  jest.spyOn(Image, 'getSize').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test.each([
  [7, ['prev']],
  [1, ['prev', 'next']],
  [-2, ['next']],
  [undefined, ['next']],
])('opened at %d it can step to %j', async (moduleIndex, arrows) => {
  await open(moduleIndex);
  expect(getArrows()).toEqual(arrows);
});

test('the picture ends above the sheet, which comes back with the next module', async () => {
  await open();
  expect(getImageHeight()).toBe(500);
  fireEvent.press(screen.getByTestId('module-image-tap-area'));
  await settle();
  expect(getImageHeight()).toBe(800);
  fireEvent.press(screen.getByTestId('module-navigation-next-button'));
  await settle();
  expect(getImageHeight()).toBe(500);
  expect(getArrows()).toEqual(['prev', 'next']);
});
