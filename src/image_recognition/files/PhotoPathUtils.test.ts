import { testHost } from '@demo/host/testHost';
import {
  getThumbnailFileName,
  getThumbnailFullPath,
  savePhotoThumbnail,
} from '@/image_recognition/files/PhotoPathUtils';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { files } from '@/platform/files';
import { transformImage } from '@/platform/images';

// Pictures are drawn by a browser or a phone only.
jest.mock('@/platform/images', () => ({ transformImage: jest.fn() }));

test.each([
  ['/a/photo.jpg', 'photo_thumb.jpg', '/a/photo_thumb.jpg'],
  ['file:///a.b/IMG.1.jpg', 'IMG_thumb.jpg', 'file:///a.b/IMG_thumb.jpg'],
  ['/a/.jpg', '', '/a/_thumb.jpg'],
  ['/a/', '', ''],
])('the thumbnail of %s', (photo, name, path) => {
  expect(getThumbnailFileName(photo)).toBe(name);
  expect(getThumbnailFullPath(photo)).toBe(path);
});

test('a thumbnail lies beside its photo; a failed one leaves the photo', async () => {
  irBackgroundTraceId.set('t');
  const transform = jest.mocked(transformImage);
  transform.mockImplementation(async ({ box }) => {
    await files.write('/cache/small.jpeg', new Uint8Array(1));
    return { uri: 'file:///cache/small.jpeg', size: 1, ...box };
  });
  const uri = 'file:///documents/survey_photos_cache/1.JPEG';
  await files.createFolder('/documents/survey_photos_cache');
  await files.write(uri, new Uint8Array(1));
  expect(await savePhotoThumbnail({ uri, width: 4000, height: 3000 })).toBe(
    '/documents/survey_photos_cache/1_thumb.JPEG',
  );
  expect(transform).toHaveBeenCalledWith({
    ...{ uri, box: { width: 1000, height: 750 }, fit: { onlyScaleDown: true } },
    ...{ rotate: 0, quality: 70, format: 'JPEG' },
  });

  transform.mockRejectedValue(new Error('no memory'));
  expect(await savePhotoThumbnail({ uri, width: 4000, height: 3000 })).toBe(uri);
  expect(testHost.calls.map(({ args }) => args[0])).toEqual([
    expect.stringContaining(
      '[IR_PHOTO_UTILS] - [ERROR] - Error saving photo thumbnail: Error: no memory',
    ),
  ]);
});
