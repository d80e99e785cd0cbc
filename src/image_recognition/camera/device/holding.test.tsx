import { act, renderHook } from '@testing-library/react-native';
import {
  normalizeAngle,
  resolveDeviceAngleStatus,
} from '@/image_recognition/camera/device/angleRules';
import { useAngleDetection } from '@/image_recognition/camera/device/useAngleDetection';
import { useDialog } from '@/image_recognition/camera/v1/controls/useDialog';
import { useFreezerGravitySensor } from '@/image_recognition/camera/device/useFreezerGravitySensor';
import { useOrientation } from '@/image_recognition/camera/device/useOrientation';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  appOrientation,
  sensorOrientation,
} from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { changeBrowserPhone } from '@/platform/browserPhone';

const hold = (turn: number, tilt = 0) => act(() => changeBrowserPhone({ held: { turn, tilt } }));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  changeBrowserPhone({ held: { turn: 0, tilt: 0 }, hasGravitySensor: true });
});
afterEach(() => jest.useRealTimers());

/**
 * The sensor's reading for a phone that is turned anticlockwise and tilted backwards, in degrees.
 */
function getRecord(turn: number, tilt = 0) {
  const [turned, tilted] = [turn, tilt].map((degrees) => (degrees * Math.PI) / 180);
  const upright = Math.cos(tilted);
  const [x, y] = [-Math.sin(turned) * upright, -Math.cos(turned) * upright];
  return { x, y, z: -Math.sin(tilted), available: true };
}

test.each<[PhotoMode, number, number, string, number]>([
  ['SUFFICIENT', 0, 0, 'IDEAL', -90],
  ['SUFFICIENT', 5, 0, 'IDEAL', -95],
  ['SUFFICIENT', 15, 0, 'BAD', -105],
  ['SUFFICIENT', 15.1, 0, 'OUT_OF_RANGE', -105.1],
  ['SUFFICIENT', 90, 0, 'IDEAL', 180],
  ['SUFFICIENT', -90, 0, 'IDEAL', 0],
  ['SUFFICIENT', 0, 90, 'OUT_OF_RANGE', -90],
  ['INSUFFICIENT', 0, 0, 'OUT_OF_RANGE', -90],
  ['INSUFFICIENT', -85, 0, 'IDEAL', -5],
  ['HORIZONTAL', 90, 45, 'IDEAL', -45],
  ['HORIZONTAL', 90, 25, 'BAD', -65],
  ['HORIZONTAL', 90, 24, 'OUT_OF_RANGE', -66],
  ['HORIZONTAL', -90, 60, 'IDEAL', 30],
])('%s, turned by %d and tilted by %d degrees', (mode, turn, tilt, status, rotation) => {
  expect(resolveDeviceAngleStatus(getRecord(turn, tilt), mode)).toEqual({ rotation, status });
});

test('angles lie within one turn, to one decimal', () => {
  const angles = [NaN, Infinity, -180, 540, -200, 359.96, -0.04];
  expect(angles.map(normalizeAngle)).toEqual([0, 0, 180, 180, 160, 0, 0]);
});

test('the angle follows the hand; without a sensor there is none after a second', () => {
  const { result, unmount } = renderHook(() => useAngleDetection('SUFFICIENT'));
  wait(50);
  expect(result.current).toEqual({ rotation: -90, status: 'IDEAL' });
  hold(20);
  wait(50);
  expect(result.current?.status).toBe('OUT_OF_RANGE');
  wait(500);
  expect(useCameraStore.getState().currentAngleStatus).toEqual(result.current);

  act(() => changeBrowserPhone({ hasGravitySensor: false }));
  wait(900);
  expect(result.current).toBeDefined();
  wait(200);
  expect(result.current).toBeUndefined();
  unmount();
});

describe('over a chest freezer', () => {
  const open = () => {
    const { unmount } = renderHook(useFreezerGravitySensor);
    wait(1);
    return unmount;
  };
  beforeEach(() => {
    useDeviceStore.getState().setShouldUseFreezerAccelerometer(true);
    keyValueStorage.remove(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER);
  });

  test('the sensor tells how the phone is held, until the promoter switches it off', () => {
    hold(90, 60);
    const close = open();
    const found = [sensorOrientation.get()];
    for (const turn of [-90, 45]) {
      hold(turn, 60);
      wait(501);
      found.push(sensorOrientation.get());
    }
    expect(found).toEqual(['landscape_right', 'landscape_left', 'other_position']);

    act(() => keyValueStorage.set(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER, true));
    wait(1);
    expect(sensorOrientation.get()).toBe('not_available');
    close();
  });

  test.each([
    ['the phone has none', () => changeBrowserPhone({ hasGravitySensor: false }), 'unknown'],
    [
      'it is not wanted',
      () => useDeviceStore.getState().setShouldUseFreezerAccelerometer(false),
      'not_available',
    ],
  ])('there is no sensor when %s', (_reason, prepare, atFirst) => {
    sensorOrientation.set('unknown');
    prepare();
    const close = open();
    expect(sensorOrientation.get()).toBe(atFirst);
    wait(1100);
    wait(1);
    expect(sensorOrientation.get()).toBe('not_available');
    close();
  });
});

test('the session follows the phone as long as a camera is open', () => {
  const { unmount } = renderHook(useOrientation);
  const found = [];
  for (const [turn, tilt] of [[90], [-90], [180], [0, 63], [0, 80], [0, 63]]) {
    hold(turn, tilt);
    wait(1);
    found.push(appOrientation.get());
  }
  expect(found).toEqual([
    'LANDSCAPE-LEFT',
    'LANDSCAPE-RIGHT',
    'PORTRAIT-UPSIDEDOWN',
    'PORTRAIT',
    'FACE-UP',
    'FACE-UP',
  ]);
  unmount();
  wait(1);
  expect(appOrientation.get()).toBe('PORTRAIT');
});

test('a hint shows by itself four times, for eight seconds each', () => {
  const open = (stopTimer = false) =>
    renderHook(useDialog, { initialProps: { key: 'hint', stopTimer } });
  const stopped = open(true);
  expect(stopped.result.current.isVisible).toBe(false);

  const showings = [1, 2, 3, 4, 5].map(() => {
    const { result, unmount } = open();
    const isShown = [result.current.isVisible];
    wait(8000);
    isShown.push(result.current.isVisible);
    unmount();
    return isShown;
  });
  expect(showings).toEqual([...Array(4).fill([true, false]), [false, false]]);
  expect(keyValueStorage.getNumber('hint')).toBe(4);

  const last = open();
  act(() => last.result.current.show());
  expect(last.result.current.isVisible).toBe(true);
  // With `stopTimer` the dialog no longer hides by itself.
  last.rerender({ key: 'hint', stopTimer: true });
  wait(9000);
  expect(last.result.current.isVisible).toBe(true);
});
