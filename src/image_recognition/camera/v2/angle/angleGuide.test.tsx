import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AngleGuideOverlay } from '@/image_recognition/camera/v2/angle/AngleGuideOverlay';
import { getAngleGuide } from '@/image_recognition/camera/v2/angle/getAngleGuide';
import type { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { AngleReading } from '@/image_recognition/state/records/CameraState';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { Color } from '@/ui/theme/Color';

type Case = [PhotoMode, ScreenOrientation, number, AngleReading['status'], object];

const [YELLOW, WHITE] = [Color.YELLOW_400, Color.WHITE];

test.each<Case>([
  ['SUFFICIENT', 'PORTRAIT', -90, 'IDEAL', { visualRotation: 0, width: 108, color: YELLOW }],
  ['SUFFICIENT', 'PORTRAIT', -88.5, 'IDEAL', { visualRotation: 1.5, width: 108 }],
  ['SUFFICIENT', 'PORTRAIT', -88, 'IDEAL', { visualRotation: 2, width: 90, color: YELLOW }],
  ['SUFFICIENT', 'PORTRAIT', -80, 'BAD', { visualRotation: 10, width: 90, color: WHITE }],
  ['SUFFICIENT', 'PORTRAIT', 0, 'IDEAL', { visualRotation: 90, isFarFromAlignment: true }],
  ['INSUFFICIENT', 'LANDSCAPE-LEFT', 180, 'IDEAL', { visualRotation: 0, width: 129.6 }],
  ['INSUFFICIENT', 'LANDSCAPE-RIGHT', 0, 'IDEAL', { visualRotation: 0, height: 2 }],
  ['HORIZONTAL', 'FACE-UP', -45, 'IDEAL', { visualRotation: -0, width: 129.6, height: 3 }],
  ['HORIZONTAL', 'PORTRAIT', 55, 'BAD', { visualRotation: 10, width: 108, color: WHITE }],
  ['HORIZONTAL', 'PORTRAIT', 75, 'OUT_OF_RANGE', { isFarFromAlignment: true }],
])('%s, %s, rotation %d', (protocol, orientation, rotation, status, expected) => {
  const reading = { rotation, status };
  const { line, ...guide } = getAngleGuide({ reading, protocol, orientation, shortSide: 360 });
  expect({ ...guide, ...line }).toMatchObject(expected);
});

test('the guide hides from a phone that lies still or far off, and comes back', () => {
  jest.useFakeTimers();
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const hold = (turn: number) => {
    act(() => changeBrowserPhone({ held: { turn, tilt: 0 } }));
    wait(50);
    wait(250);
  };
  const getLine = () => screen.queryByTestId('angle-guide-line');

  hold(0);
  render(<AngleGuideOverlay protocol="SUFFICIENT" />);
  wait(100);
  expect(StyleSheet.flatten(getLine()?.props.style).backgroundColor).toBe(YELLOW);
  wait(6300);
  expect(getLine()).toBeNull();

  // Several small movements together count as one.
  hold(0.3);
  expect(getLine()).toBeNull();
  hold(0.6);
  expect(getLine()).toBeTruthy();
  hold(36);
  expect(getLine()).toBeNull();
  hold(10);
  wait(10_000);
  expect(screen.getByTestId('angle-guide-line-left')).toBeTruthy();
  jest.useRealTimers();
});
