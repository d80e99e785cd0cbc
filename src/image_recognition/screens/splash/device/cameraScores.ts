import type { CameraDevice } from '@/platform/camera/CameraSource';

interface PhotoSize {
  width: number;
  height: number;
}

const SHELF_PHOTO_RATIO = 4 / 3;

/** The photo sizes in the shelf photos' format, without duplicates. */
export const extractPhotoFormats = (photoSizes: PhotoSize[]) =>
  photoSizes
    .filter(({ width, height }) => Math.abs(width / height - SHELF_PHOTO_RATIO) <= 0.01)
    .filter(
      ({ width, height }, position, sizes) =>
        sizes.findIndex((size) => size.width === width && size.height === height) === position,
    )
    .map(({ width, height }) => ({
      photoWidth: width,
      photoHeight: height,
      megaPixels: Math.round((width * height) / 10_000) / 100,
    }));

export function evaluateMegaPixels(megaPixels: number[]): number {
  if (megaPixels.some((value) => value >= 4 && value <= 6)) return 5;
  return megaPixels.some((value) => value >= 2) ? 3 : 1;
}

export const evaluateUltraWide = (devices: Pick<CameraDevice, 'physicalDevices'>[]): number =>
  devices.some(({ physicalDevices }) => physicalDevices.includes('ultra-wide-angle-camera'))
    ? 10
    : 0;
