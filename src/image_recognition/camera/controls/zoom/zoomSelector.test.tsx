import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import '@/i18n/i18n';
import { ZoomSelector } from '@/image_recognition/camera/controls/zoom/ZoomSelector';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import {
  currentZoomMode,
  defaultZoomMode,
  shouldUseUltraWideCamera,
} from '@/image_recognition/state/signals/cameraSignals';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

const DAY = 24 * 60 * 60 * 1000;
const onChange = jest.fn();

const show = (props?: Partial<Parameters<typeof ZoomSelector>[0]>) =>
  render(
    <ZoomSelector
      isUltraWideCameraAvailable
      photoMode="SUFFICIENT"
      onChange={onChange}
      {...props}
    />,
  );
const getLabels = () => screen.getAllByText(/./).map(({ props }) => props.children);
const getClicks = () =>
  testHost.calls
    .filter(({ args }) => args[0] === 'RI.Camera.ZoomOption.Click.Mobile')
    .map(({ args }) => args[1]);

beforeEach(() => {
  onChange.mockClear();
  irBackgroundTraceId.set('t');
  shouldUseUltraWideCamera.set(true);
  currentZoomMode.set(defaultZoomMode);
  keyValueStorage.remove(MMKVKeys.ZOOM_OPTION_BADGE);
});

test('a choice changes the lens once, and the selector follows a change from elsewhere', () => {
  show();
  expect(getLabels()).toEqual(['New', '0.5', '1x']);
  fireEvent.press(screen.getByText('1x'));
  expect(onChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('0.5'));
  expect(onChange.mock.calls).toEqual([[0.5]]);
  expect(getLabels()).toEqual(['New', '0.5x', '1']);
  expect(getClicks()).toMatchObject([
    { RI_CameraLensType: 'Wide', RI_CameraLensDisabled: false },
    { RI_CameraLensType: 'Ultra Wide', RI_CameraLensDisabled: false },
  ]);

  act(() => currentZoomMode.set({ device: 'ultra-wide-angle-camera', zoomFactor: 0.5 }));
  act(() => currentZoomMode.set({ ...defaultZoomMode }));
  expect(getLabels()).toEqual(['New', '0.5', '1x']);
});

test('a lens that the phone lacks is marked, and a press says why', () => {
  show({ isUltraWideCameraAvailable: false });
  expect(getLabels()).toEqual(['!', '0.5', '1x']);
  fireEvent.press(screen.getByText('0.5'));
  expect(screen.getByText(/^Lens not available on this device/)).toBeTruthy();
  fireEvent.press(screen.getByTestId('tooltip-outside'));
  expect(screen.queryByText(/^Lens not available/)).toBeNull();
  expect(getClicks()).toMatchObject([{ RI_CameraLensDisabled: true }]);
  expect(onChange).not.toHaveBeenCalled();
});

test.each([
  [7 * DAY - 1000, true],
  [7 * DAY, false],
])('%d ms after the lens was first seen it counts as new: %s', (age, isNew) => {
  keyValueStorage.set(MMKVKeys.ZOOM_OPTION_BADGE, Date.now() - age);
  show();
  expect(!!screen.queryByText('New')).toBe(isNew);
});

test('without the right, and for stitched photos, there is no selector', () => {
  show({ photoMode: 'INSUFFICIENT' });
  expect(screen.toJSON()).toBeNull();
  screen.unmount();
  shouldUseUltraWideCamera.set(false);
  show();
  expect(screen.toJSON()).toBeNull();
});

test('the options are named after the camera that shows them', () => {
  const getIds = () => screen.getAllByRole('radio').map(({ props }) => props.testID);
  show();
  expect(getIds()).toEqual(['camera-screen-zoom-option-0.5', 'camera-screen-zoom-option-1']);
  screen.unmount();
  useCameraStore.getState().setIsCameraV2Enabled(true);
  show();
  expect(getIds()).toEqual(['camera-screen-v2-zoom-option-0.5', 'camera-screen-v2-zoom-option-1']);
});
