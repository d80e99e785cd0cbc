import {
  getLensZoom,
  getPinchedZoom,
  getZoomRange,
} from '@/image_recognition/camera/controls/gesture/zoomRange';

const joined = { minZoom: 1, neutralZoom: 2, maxZoom: 10 };
const unknown = getZoomRange(undefined);

test.each([
  ['never shows more than the wide lens', 2, 0.1, joined, 2],
  ['stops at the highest zoom', 2, 10, joined, 10],
  ['follows the fingers', 2, 1.5, joined, 3],
  ['keeps to a usual range', 4, 10, unknown, 16],
])('a pinch %s', (_rule, start, scale, range, zoom) => {
  expect(getPinchedZoom(start, scale, range)).toBe(zoom);
});

test.each([
  [0.5, joined, 1],
  [1, joined, 2],
  [0.5, unknown, 0],
])('the lens of %dx shows its whole picture', (factor, range, zoom) => {
  expect(getLensZoom(factor, range)).toBe(zoom);
});
