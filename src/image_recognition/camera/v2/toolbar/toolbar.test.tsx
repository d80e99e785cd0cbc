import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { calculateExpandedToolbarWidth } from '@/image_recognition/camera/v2/toolbar/calculateExpandedToolbarWidth';
import { CameraSettingsMenuV2 } from '@/image_recognition/camera/v2/toolbar/CameraSettingsMenuV2';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { browserCameras } from '@/platform/camera/browserCameras';

// On a busy machine the beacon's timer would run out before the test has ended.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [0, 80, 180],
  [400, 60, 238],
  [400, 120, 258],
  [1, 80, 40],
])('in a row of %d, over a zoom selector of %d, it opens to %d', (row, selector, width) => {
  expect(calculateExpandedToolbarWidth(row, selector)).toBe(width);
});

test('the buttons turn their settings on and off; without a flash its button does nothing', () => {
  const { setActiveCameraDevice } = useCameraStore.getState();
  const press = (key: string) =>
    fireEvent.press(screen.getByTestId(`camera-screen-v2-toolbar-action-${key}`));
  const getState = () => {
    const { isFlashOn, cameraSettings } = useCameraStore.getState();
    return [isFlashOn, cameraSettings.exposure.status, cameraSettings.angleGuide.status];
  };

  const [device] = browserCameras.wide;
  setActiveCameraDevice({ ...device, hasFlash: false, hasTorch: false });
  render(<CameraSettingsMenuV2 />);
  ['flash', 'exposure', 'angleGuide'].forEach(press);
  expect(getState()).toEqual([false, 'OFF', 'OFF']);

  act(() => setActiveCameraDevice(device));
  ['flash', 'exposure'].forEach(press);
  expect(getState()).toEqual([true, 'ON', 'OFF']);
});
