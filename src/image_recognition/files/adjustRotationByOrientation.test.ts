import { testHost } from '@demo/host/testHost';
import { adjustRotationByOrientation } from '@/image_recognition/files/adjustRotationByOrientation';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { changeBrowserPhone } from '@/platform/browserPhone';
import type { TakenPhoto } from '@/platform/camera/CameraSource';
import { files } from '@/platform/files/files';

const getErrors = () =>
  testHost.calls.map(({ args }) => String(args[0])).filter((line) => line.includes('[ERROR]'));
const photo: TakenPhoto = {
  path: '/cache/1.jpg',
  width: 3000,
  height: 4000,
  orientation: 'portrait',
  isRawPhoto: false,
  isMirrored: false,
};
const wide = { ...photo, width: 4000, height: 3000 };

async function store(tag: number): Promise<void> {
  const exif = `ffe1 0022 457869660000 49492a0008000000 0100 1201030001000000 0${tag}000000 00000000`;
  const content = Buffer.from(`ffd8 ${exif} ffda`.replace(/ /g, ''), 'hex');
  if (await files.getInfo(photo.path)) await files.remove(photo.path);
  await files.write(photo.path, content);
}

test.each([
  ['PORTRAIT', 0],
  ['PORTRAIT-UPSIDEDOWN', 180],
  ['LANDSCAPE-LEFT', -90],
  ['LANDSCAPE-RIGHT', 90],
  ['FACE-UP', 0],
  [undefined, 0],
] as const)('iOS follows the screen: %s', async (screen, degrees) => {
  changeBrowserPhone({ os: 'ios' });
  expect(await adjustRotationByOrientation(photo, screen, false)).toBe(degrees);
  expect(await adjustRotationByOrientation(photo, screen, true)).toBe(-90);
});

describe('Android', () => {
  beforeEach(() => changeBrowserPhone({ os: 'android' }));

  test.each([
    [1, 0],
    [3, 180],
    [6, 90],
    [8, -90],
    [5, 90],
  ])('follows the tag %d', async (tag, degrees) => {
    await store(tag);
    expect(await adjustRotationByOrientation(photo, 'LANDSCAPE-LEFT', false)).toBe(degrees);
  });

  test('turns a freezer photo that is taller than wide', async () => {
    await store(6);
    expect(await adjustRotationByOrientation(photo, 'PORTRAIT', true)).toBe(-90);
    expect(await adjustRotationByOrientation(wide, 'PORTRAIT', true)).toBe(0);
  });

  test.each([
    [photo, 'LANDSCAPE-LEFT', 90],
    [photo, 'LANDSCAPE-RIGHT', -90],
    [photo, 'PORTRAIT', 0],
    [{ ...photo, orientation: 'landscape-left' }, 'LANDSCAPE-LEFT', 0],
  ] as const)(
    'follows the screen when the photo can not be read',
    async (taken, screen, degrees) => {
      const missing = { ...taken, path: '/cache/none.jpg' };
      expect(await adjustRotationByOrientation(missing, screen, true)).toBe(degrees);
      expect(getErrors()).toEqual([
        expect.stringContaining('[IR_CAMERA] - [ERROR] - Error reading photo EXIF tags: Error: '),
      ]);
    },
  );
});

test('an emulator follows the camera', async () => {
  useDeviceStore.setState({ isVirtualDevice: true });
  const turned = { ...photo, orientation: 'landscape-right' } as const;
  expect(await adjustRotationByOrientation(turned, 'PORTRAIT', true)).toBe(-90);
});
