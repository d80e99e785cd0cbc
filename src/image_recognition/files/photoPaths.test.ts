import {
  formatFilePhotoPath,
  formatFilePhotoPathList,
  getFolderPath,
  getPhotoPath,
  getPhotoURI,
} from '@/image_recognition/files/photoPaths';
import {
  bytesToMB,
  formatBytesToMB,
  getFreeDiskStorageGB,
  getTotalDiskCapacityGB,
} from '@/image_recognition/files/storageSizes';
import { changeBrowserPhone } from '@/platform/browserPhone';

test.each([
  ['/data/a.jpg', 'file:///data/a.jpg', '/data'],
  ['', '', ''],
  ['a.jpg', 'file://a.jpg', ''],
])('the forms of the path "%s"', (path, address, folder) => {
  expect([getPhotoPath(address), getPhotoPath(path)]).toEqual([path, path]);
  expect([getPhotoURI(path), getPhotoURI(address)]).toEqual([address, address]);
  expect(getFolderPath(path)).toBe(folder);
});

test.each([
  ['android', ['file:///a.jpg', 'file:///a.jpg', 'https://a/b.jpg', '/proxy/http://a']],
  ['ios', ['/a.jpg', 'file:///a.jpg', 'https://a/b.jpg', '/proxy/http://a']],
] as const)('what image views take on %s', (os, shown) => {
  changeBrowserPhone({ os });
  const paths = ['/a.jpg', 'file:///a.jpg', 'https://a/b.jpg', '/proxy/http://a'];
  expect(formatFilePhotoPathList(paths)).toEqual(shown);
  expect(formatFilePhotoPath(paths[0])).toBe(shown[0]);
});

test.each([
  [1.5 * 2 ** 20, 2, 1.5, '1.50 MB'],
  [2 ** 20 / 8, 2, 0.13, '0.13 MB'],
  [2 ** 20 / 8, 0, 0, '0 MB'],
  [-1, 2, 0, '0.00 MB'],
  [NaN, 2, 0, '0.00 MB'],
  ['1048576' as unknown as number, 2, 0, '0.00 MB'],
])('%s bytes with %d decimals', (bytes, decimals, megabytes, text) => {
  expect(bytesToMB(bytes, decimals)).toBe(megabytes);
  expect(formatBytesToMB(bytes, decimals)).toBe(text);
});

test('the disk in gigabytes', async () => {
  changeBrowserPhone({ disk: { free: 2 ** 30 / 8, total: 64.06 * 2 ** 30 } });
  expect([await getFreeDiskStorageGB(), await getTotalDiskCapacityGB(1)]).toEqual([0.13, 64.1]);
});
