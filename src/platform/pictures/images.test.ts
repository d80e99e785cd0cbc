import { copyMetadata, readOrientation, removeOrientation } from '@/platform/pictures/exif';
import { fitToBox } from '@/platform/pictures/fitToBox';

const bytes = (hex: string) =>
  Uint8Array.from(hex.replace(/\s/g, '').match(/../g) ?? [], (byte) => parseInt(byte, 16));
const hex = (picture: Uint8Array) => Buffer.from(picture).toString('hex');

const JFIF = 'ffe0 0004 4a46';
const PIXELS = 'ffda 0002 1234 ffd9';
/** A block of EXIF metadata with two entries: the orientation and the width of the picture. */
const LITTLE_ENDIAN =
  'ffe1 002e 457869660000 49492a0008000000 0200 120103000100000006000000 000104000100000010000000 00000000';
const BIG_ENDIAN =
  'ffe1 002e 457869660000 4d4d002a00000008 0002 011200030000000100080000 010000040000000100000010 00000000';

test.each([
  ['little endian', `ffd8 ${LITTLE_ENDIAN} ${PIXELS}`, 6],
  ['big endian, behind another block', `ffd8 ${JFIF} ${BIG_ENDIAN} ${PIXELS}`, 8],
  ['without a tag', `ffd8 ${JFIF} ${PIXELS}`, undefined],
  ['a damaged block', 'ffd8 ffe1 0010 457869660000 4949 2a00 ffffff7f', undefined],
  ['no JPEG', '89504e470d0a1a0a', undefined],
  ['an empty file', '', undefined],
])('the orientation of a picture: %s', (_, picture, orientation) => {
  expect(readOrientation(bytes(picture))).toBe(orientation);
  const bare = removeOrientation(bytes(picture));
  expect(readOrientation(bare)).toBeUndefined();
  expect(bare).toHaveLength(bytes(picture).length);
});

test('a copy keeps what the picture tells, but for its orientation', () => {
  const copy = copyMetadata(bytes(`ffd8 ${LITTLE_ENDIAN} ${PIXELS}`), bytes('ffd8 ffda 0002 ffd9'));
  const kept = `ffe1 002e 457869660000 49492a0008000000 0100 000104000100000010000000 00000000`;
  expect(hex(copy)).toBe(`ffd8 ${kept} ${'00'.repeat(12)} ffda 0002 ffd9`.replace(/ /g, ''));
});

const box = { width: 1000, height: 750 };
test.each([
  [{ width: 4000, height: 3000 }, undefined, [1000, 750]],
  [{ width: 3000, height: 4000 }, undefined, [563, 750]],
  [{ width: 3000, height: 4000 }, { mode: 'cover' }, [1000, 1333]],
  [{ width: 3000, height: 500 }, { mode: 'stretch' }, [1000, 750]],
  [{ width: 3000, height: 500 }, { mode: 'stretch', onlyScaleDown: true }, [1000, 500]],
  [{ width: 400, height: 300 }, undefined, [1000, 750]],
  [{ width: 400, height: 300 }, { mode: 'cover', onlyScaleDown: true }, [400, 300]],
] as const)('%j with %j gets the size %j', (picture, fit, [width, height]) => {
  expect(fitToBox(picture, box, fit)).toEqual({ width, height });
});
