import { act, render, renderHook, screen } from '@testing-library/react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { CameraFocusExposureWrapper } from '@/image_recognition/camera/controls/focus/CameraFocusExposureWrapper';
import { useCameraExposure } from '@/image_recognition/camera/controls/focus/useCameraExposure';
import { useCameraFocus } from '@/image_recognition/camera/controls/focus/useCameraFocus';
import type { CameraDevice, CameraHandle } from '@/platform/camera/CameraSource';

jest.useFakeTimers();

const device = { supportsFocus: true, minExposure: -8, maxExposure: 4 } as CameraDevice;
const layout = { x: 0, y: 20, width: 300, height: 400 };

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/** Drags the slider and waits for the reports of the UI thread. */
const move = (events: Parameters<typeof fireGestureHandler>[1]) =>
  act(() => {
    fireGestureHandler(getByGestureTestId('exposure-drag'), events);
    jest.runAllTicks();
  });
const isShown = () => !!screen.queryByTestId('camera-focus-square');

test('a tap focuses on a square that lies wholly on the picture', async () => {
  const focus = jest.fn<Promise<void>, [object]>().mockRejectedValue(new Error('cancelled'));
  const cameraRef = { current: { focus } as unknown as CameraHandle };
  const { result, rerender } = renderHook(useCameraFocus, {
    initialProps: { cameraRef, device } as Parameters<typeof useCameraFocus>[0],
  });
  const { focusSize, focusSharedValues, onPreviewLayout } = result.current;
  const getCorner = () => [focusSharedValues.left.get(), focusSharedValues.top.get()];

  await result.current.setCameraFocus({ x: 150, y: 220 });
  expect(getCorner()).toEqual([-focusSize, -focusSize]);
  onPreviewLayout({ nativeEvent: { layout } } as never);
  await result.current.setCameraFocus({ x: 1, y: 419 });
  expect(getCorner()).toEqual([0, 420 - focusSize]);
  // The camera counts from the upper left corner of its picture.
  expect(focus).toHaveBeenLastCalledWith({ x: 1, y: 399 });

  rerender({ cameraRef, device: { ...device, supportsFocus: false } });
  await result.current.setCameraFocus({ x: 150, y: 220 });
  expect(focus).toHaveBeenCalledTimes(2);
  expect(getCorner()).toEqual([0, 420 - focusSize]);
});

test('the chosen exposure fits the camera in use until the next tap resets it', () => {
  const { result, rerender } = renderHook(
    (camera: CameraDevice | undefined) => useCameraExposure(camera),
    { initialProps: device },
  );
  const get = () => [result.current.appliedExposure, result.current.isExposureVisible];
  expect(get()).toEqual([-2, false]);
  act(() => {
    result.current.showExposure();
    result.current.setExposure(3);
  });
  expect(get()).toEqual([3, true]);

  rerender({ ...device, minExposure: -1, maxExposure: 1 });
  expect(get()).toEqual([1, true]);
  act(result.current.resetExposure);
  expect(get()).toEqual([0, true]);

  rerender({ ...device, minExposure: undefined });
  act(result.current.showExposure);
  expect(result.current).toMatchObject({ isExposureSupported: false, isExposureVisible: false });
});

function Controls({ taps, isSliderVisible = true }: { taps: number; isSliderVisible?: boolean }) {
  const { focusSize, focusSharedValues } = useCameraFocus();
  return (
    <CameraFocusExposureWrapper
      focusSize={focusSize}
      focusSharedValues={focusSharedValues}
      animationKey={taps}
      exposureSliderProps={{
        min: -2,
        max: 2,
        value: 0,
        step: 0.1,
        isVisible: isSliderVisible,
        animationKey: taps,
        onValueChange,
      }}
    />
  );
}
const onValueChange = jest.fn();

test('the controls go 8 s after the last tap or touch of the slider', () => {
  const { rerender } = render(<Controls taps={0} />);
  expect(isShown()).toBe(false);
  rerender(<Controls taps={1} />);
  wait(7_000);
  rerender(<Controls taps={2} />);
  wait(8_000);
  expect(isShown()).toBe(true);
  wait(220);
  expect(isShown()).toBe(false);

  rerender(<Controls taps={3} />);
  const slider = screen.getByTestId('camera-exposure-slider');
  act(() => slider.props.onLayout({ nativeEvent: { layout: { height: 100 } } }));
  wait(7_000);
  move([{ state: State.BEGAN }, { state: State.END }]);
  wait(8_000);
  expect(isShown()).toBe(true);
  wait(220);
  expect(isShown()).toBe(false);
});

test('a camera without exposure has its square alone, and a slider that goes takes all with it', () => {
  const { rerender } = render(<Controls taps={0} isSliderVisible={false} />);
  rerender(<Controls taps={1} isSliderVisible={false} />);
  expect(isShown()).toBe(true);
  expect(screen.queryByTestId('camera-exposure-slider')).toBeNull();

  rerender(<Controls taps={2} />);
  rerender(<Controls taps={2} isSliderVisible={false} />);
  expect(isShown()).toBe(false);
});

test('a drag past the top ends at the highest value', () => {
  const { rerender } = render(<Controls taps={0} />);
  rerender(<Controls taps={1} />);
  const slider = screen.getByTestId('camera-exposure-slider');
  act(() => slider.props.onLayout({ nativeEvent: { layout: { height: 100 } } }));
  move([
    { state: State.BEGAN },
    { state: State.ACTIVE, translationY: -10 },
    { translationY: -10 },
    { translationY: -900 },
    { state: State.END, translationY: -900 },
  ]);
  const values = onValueChange.mock.calls.flat();
  expect(values[0]).toBeCloseTo(0.2);
  expect(values.at(-1)).toBe(2);
});
