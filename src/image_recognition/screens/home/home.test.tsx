import { act, fireEvent, screen } from '@testing-library/react-native';
import { HomeScreen } from '@/image_recognition/screens/home/HomeScreen';
import { openTestStack } from '@/image_recognition/screens/testStack';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { irBackgroundTraceId, userParams } from '@/image_recognition/state/signals/sessionSignals';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';

const CARDS = {
  'home-screen-sufficient-mode-card': PhotoMode.SUFFICIENT,
  'home-screen-insufficient-mode-card': PhotoMode.INSUFFICIENT,
  'home-screen-horizontal-mode-card': PhotoMode.HORIZONTAL,
};
const open = () =>
  openTestStack(
    { [NavigationRoutes.IMAGE_RECOGNITION_HOME]: HomeScreen },
    { form_name: 'Shelf photos' },
  );

beforeEach(() => irBackgroundTraceId.set('t'));

test.each<[PhotoMode[] | undefined, PhotoMode[]]>([
  [undefined, ['SUFFICIENT', 'INSUFFICIENT']],
  [['HORIZONTAL'], ['HORIZONTAL']],
  [
    ['HORIZONTAL', 'SUFFICIENT'],
    ['SUFFICIENT', 'HORIZONTAL'],
  ],
  [[], []],
])(
  'the available protocols %j have the cards %j, which open the camera',
  async (modes, expected) => {
    userParams.set(modes ? { cameraModeAvailable: modes } : null);
    open();
    expect(screen.getByText('Shelf photos')).toBeTruthy();
    const cards = Object.entries(CARDS).filter(([testID]) => screen.queryByTestId(testID));
    expect(cards.map(([, mode]) => mode)).toEqual(expected);
    if (expected.length === 0) return;

    fireEvent.press(screen.getAllByText('Take photo').at(-1)!);
    await act(() => onNextTick(() => {}));
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: NavigationRoutes.IMAGE_RECOGNITION_CAMERA,
      params: { mode: expected.at(-1) },
    });
    expect(currentPhotoMode.get()).toBe(expected.at(-1));
  },
);
