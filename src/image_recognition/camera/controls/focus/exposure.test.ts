import {
  dampDrag,
  getExposureAt,
  getExposureRange,
  getThumbOffset,
} from '@/image_recognition/camera/controls/focus/exposureScale';
import {
  FOCUS_EXPOSURE_GAP,
  getExposurePosition,
  SLIDER_WIDTH,
} from '@/image_recognition/camera/controls/focus/getExposurePosition';
import { SLIDER_LENGTH } from '@/image_recognition/camera/controls/focus/exposureSliderSizes';

test.each([
  [10, 3.26],
  [100, 16.33],
  [-400, -43.09],
  [0, 0],
])('a drag of %d points moves the target by %d', (distance, moved) => {
  expect(dampDrag(distance)).toBeCloseTo(moved, 2);
});

test.each([
  ['the highest value is at the top', [-2, 2, 2], 0],
  ['the lowest at the foot', [-2, 2, -2], 84],
  ['limits may come in either order', [2, -2, 1], 21],
  ['what is outside is drawn at the end', [-2, 2, 5], 0],
  ['a single value is at the foot', [1, 1, 1], 84],
])('%s', (_, [min, max, value], offset) => {
  expect(getThumbOffset(value, getExposureRange(min, max), 84)).toBe(offset);
});

test('a place on the slider gives a value of the range, rounded to its step', () => {
  const at = (offset: number, step?: number) =>
    getExposureAt(offset, getExposureRange(-2, 2, step), 84);
  expect([at(0), at(84), at(42)]).toEqual([2, -2, 0]);
  expect(at(10)).toBeCloseTo(1.5238);
  expect(at(10, 0.1)).toBeCloseTo(1.5);
  expect(getExposureAt(30, getExposureRange(1, 1), 84)).toBe(1);
});

const SIZE = 56;
const frame = { x: 0, y: 40, width: 360, height: 480 };
const place = (x: number, y: number, angle = 0, within = frame) => {
  const square = { left: x - SIZE / 2, top: y - SIZE / 2, size: SIZE };
  const { left, top } = getExposurePosition(square, within, angle);
  return [Math.round(left + SLIDER_WIDTH / 2 - x), Math.round(top + SLIDER_LENGTH / 2 - y)];
};
const beside = Math.round(SIZE / 2 + FOCUS_EXPOSURE_GAP + SLIDER_WIDTH / 2);

test.each([
  ['right of a square in the middle', [180, 280, 0], [beside, 0]],
  ['left where the right has no room', [320, 280, 0], [-beside, 0]],
  ['not above the picture', [180, 70, 0], [beside, 40 + SLIDER_LENGTH / 2 - 70]],
  // When the phone's top points to the left, the promoter sees the screen's lower edge on the
  // right.
  ['below, in landscape left', [180, 280, Math.PI / 2], [0, beside]],
  ['above, in landscape right', [180, 280, -Math.PI / 2], [0, -beside]],
  ['above near the foot, in landscape left', [180, 490, Math.PI / 2], [0, -beside]],
  ['left, upside down', [180, 280, Math.PI], [-beside, 0]],
])('the slider lies %s', (_, [x, y, angle], distance) => {
  expect(place(x, y, angle)).toEqual(distance.map(Math.round));
});

test('before the picture has a size the slider lies upright beside the square', () => {
  const nowhere = { x: 0, y: 0, width: 0, height: 0 };
  expect(place(100, 100, Math.PI / 2, nowhere)).toEqual([-beside, 0]);
});
