import type { DeviceOrientation } from '@/platform/motion/MotionSource';
import { toDeviceOrientation } from '@/platform/motion/toDeviceOrientation';

test.each<[string, number[], DeviceOrientation | undefined, DeviceOrientation]>([
  ['upright', [0, -9.8, 0], undefined, 'PORTRAIT'],
  ['pointed at a low shelf', [0, -0.6, -0.8], undefined, 'PORTRAIT'],
  ['with its top to the left', [-1, 0, 0], undefined, 'LANDSCAPE-LEFT'],
  ['with its top to the right', [1, 0.2, 0], undefined, 'LANDSCAPE-RIGHT'],
  ['upside down', [0, 1, 0], undefined, 'PORTRAIT-UPSIDEDOWN'],
  ['on its back', [0.1, 0, -1], 'PORTRAIT', 'FACE-UP'],
  ['on its glass', [0, 0, 1], 'PORTRAIT', 'FACE-DOWN'],
  ['between two sides', [-0.72, -0.69, 0], 'PORTRAIT', 'PORTRAIT'],
  ['between two sides', [-0.69, -0.72, 0], 'LANDSCAPE-LEFT', 'LANDSCAPE-LEFT'],
  ['not quite flat', [0, -0.46, -0.89], 'PORTRAIT', 'PORTRAIT'],
  ['not quite flat', [0, -0.46, -0.89], 'FACE-UP', 'FACE-UP'],
  ['lifted a little from a table', [0, -0.51, -0.86], 'FACE-UP', 'PORTRAIT'],
  ['lifted from a table', [-0.5, -0.45, -0.7], 'FACE-UP', 'LANDSCAPE-LEFT'],
  ['without a sensor', [0, 0, 0], 'PORTRAIT', 'UNKNOWN'],
])('a phone %s', (_position, [x, y, z], previous, orientation) => {
  expect(toDeviceOrientation({ x, y, z }, previous)).toBe(orientation);
});
