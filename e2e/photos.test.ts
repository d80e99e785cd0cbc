import type { mirvoPhone as MirvoPhone } from '@demo/host/mirvoPhone';
import { openHost } from './openModule';

declare const mirvoPhone: typeof MirvoPhone;

/**
 * Stores a JPEG as the camera of an upright phone does: the picture lies on its side, and a tag
 * says so. Upright it is red and lime above, blue and white below.
 */
async function takePhoto(): Promise<void> {
  const canvas = Object.assign(document.createElement('canvas'), { width: 400, height: 300 });
  const context = canvas.getContext('2d')!;
  ['lime', 'white', 'red', 'blue'].forEach((colour, index) => {
    context.fillStyle = colour;
    context.fillRect((index % 2) * 200, index < 2 ? 0 : 150, 200, 150);
  });
  const picture = await fetch(canvas.toDataURL('image/jpeg')).then((made) => made.arrayBuffer());
  const exif = 'ffe1 0022 457869660000 49492a0008000000 0100 120103000100000006000000 00000000';
  const bytes = exif.replace(/ /g, '').match(/../g)!;
  const photo = new Uint8Array(picture.byteLength + bytes.length);
  photo.set([0xff, 0xd8]);
  photo.set(
    bytes.map((byte) => parseInt(byte, 16)),
    2,
  );
  photo.set(new Uint8Array(picture, 2), 2 + bytes.length);
  await mirvoPhone.files.write('/cache/capture.jpg', photo);
}

/** Does with it what the camera screen does. */
async function processPhoto(): Promise<string[]> {
  const { adjustRotationByOrientation, rotateImage, moveFile, savePhotoThumbnail, cacheFolder } =
    mirvoPhone.photos;
  const photo = { path: '/cache/capture.jpg', width: 400, height: 300 };
  const rotate = await adjustRotationByOrientation(
    { path: photo.path, width: 400, height: 300, orientation: 'portrait' },
    'PORTRAIT',
    false,
  );
  const turned = await rotateImage({
    uri: photo.path,
    width: 150,
    height: 200,
    rotate,
    quality: 85,
    options: { mode: 'cover', onlyScaleDown: true },
  });
  const uri = await moveFile({
    sourcePath: turned.uri,
    destinationPath: `${cacheFolder}/photo.JPEG`,
  });
  return [uri, await savePhotoThumbnail({ uri, width: 160, height: 200 })];
}

/** What a promoter sees: the size, the colours of the four corners, and the tag. */
async function look(path: string) {
  const image = new Image();
  image.src = await mirvoPhone.files.getUri(path);
  await image.decode();
  const { width, height } = image;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d')!;
  context.drawImage(image, 0, 0);
  const corners = [0, 1, 2, 3].map((corner) => {
    const x = corner % 2 ? width - 3 : 2;
    const y = corner < 2 ? 2 : height - 3;
    const [red, green, blue] = context.getImageData(x, y, 1, 1).data;
    return [red, green, blue].map((part) => (part > 127 ? 1 : 0)).join('');
  });
  const tag = mirvoPhone.photos.readOrientation(await mirvoPhone.files.read(path));
  return { width, height, corners, tag };
}

test.each(['android', 'ios'] as const)(
  'on %s a photo and its thumbnail are upright and survive a reload',
  async (os) => {
    const page = await openHost({ os });
    await page.evaluate(takePhoto);
    const corners = ['100', '010', '001', '111'];
    expect(await page.evaluate(look, '/cache/capture.jpg')).toEqual({
      ...{ width: 300, height: 400, corners, tag: 6 },
    });

    const [photo, thumbnail] = await page.evaluate(processPhoto);
    await page.reload();
    expect(photo).toBe('/documents/survey_photos_cache/photo.JPEG');
    expect(await page.evaluate(look, photo)).toEqual({ width: 150, height: 200, corners });
    expect(thumbnail).toBe('/documents/survey_photos_cache/photo_thumb.JPEG');
    expect(await page.evaluate(look, thumbnail)).toEqual({ width: 38, height: 50, corners });
  },
);
