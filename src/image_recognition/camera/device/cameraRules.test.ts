import { canChangeCameraModeOnEditPhoto } from '@/image_recognition/camera/device/canChangeCameraModeOnEditPhoto';
import {
  isFreezerValidOrientation,
  isPortraitOrientation,
  isSufficientDistanceValidOrientation,
} from '@/image_recognition/camera/device/orientationRules';
import {
  megapixelsToResolution,
  selectBestCameraResolution,
} from '@/image_recognition/camera/device/photoResolution';
import type { ScreenOrientation, SensorOrientation } from '@/image_recognition/state/enums/camera';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';

const ORIENTATIONS: ScreenOrientation[] = [
  'PORTRAIT',
  'PORTRAIT-UPSIDEDOWN',
  'LANDSCAPE-LEFT',
  'LANDSCAPE-RIGHT',
  'FACE-UP',
  'FACE-DOWN',
  'UNKNOWN',
];

test('a phone that lies flat is upright, but not held right for a shelf', () => {
  expect(ORIENTATIONS.filter(isPortraitOrientation)).toHaveLength(5);
  expect(ORIENTATIONS.filter(isSufficientDistanceValidOrientation)).toEqual([
    'PORTRAIT',
    'LANDSCAPE-LEFT',
    'LANDSCAPE-RIGHT',
  ]);
});

test.each<[SensorOrientation | undefined, ScreenOrientation[]]>([
  [undefined, ['LANDSCAPE-LEFT', 'FACE-UP', 'FACE-DOWN', 'UNKNOWN']],
  ['not_available', ['LANDSCAPE-LEFT', 'FACE-UP', 'FACE-DOWN', 'UNKNOWN']],
  ['landscape_right', ORIENTATIONS],
  ['landscape_left', []],
  ['unknown', []],
])('over a freezer, with the sensor at %s', (sensor, valid) => {
  const isValid = (orientation: ScreenOrientation) =>
    isFreezerValidOrientation(orientation, sensor);
  expect(ORIENTATIONS.filter(isValid)).toEqual(valid);
});

test.each<[PhotoMode | undefined, PhotoMode[]]>([
  [undefined, ['SUFFICIENT', 'INSUFFICIENT', 'HORIZONTAL']],
  ['SUFFICIENT', ['SUFFICIENT', 'INSUFFICIENT']],
  ['HORIZONTAL', ['HORIZONTAL']],
])('photographing a module again: from %s to %s', (edited, possible) => {
  const modes: PhotoMode[] = ['SUFFICIENT', 'INSUFFICIENT', 'HORIZONTAL'];
  expect(modes.filter((mode) => canChangeCameraModeOnEditPhoto(edited, mode))).toEqual(possible);
});

const toSize = (text: string) => {
  const [width, height] = text.split('x').map(Number);
  return { width, height };
};

test.each([
  [1, '1155x866'],
  [5, '2582x1936'],
  [12, '4000x3000'],
  [20, '5164x3873'],
])('%d megapixels', (megapixels, size) =>
  expect(megapixelsToResolution(megapixels)).toEqual(toSize(size)),
);

test.each([
  ['the nearest', false, '2560x1920 4032x3024 2592x1944 2580x1450', '2592x1944'],
  ['the first of two as near', false, '2592x1936 2582x1946', '2592x1936'],
  ['the largest', true, '2592x1944 4032x3024 6000x3000', '4032x3024'],
  ['what is wanted, without any of that shape', true, '1920x1080 3024x4032', '2582x1936'],
])('of the photo sizes it takes %s', (_rule, isHighResolution, sizes, best) => {
  const found = selectBestCameraResolution(sizes.split(' ').map(toSize), isHighResolution);
  expect(found).toEqual(toSize(best));
});
