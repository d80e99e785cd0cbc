import type { Size } from '@/platform/pictures/ImageTransform';

/** Three photos one below the other, each of which shows 85 % of its height. */
const VISIBLE_PHOTOS = 3 * 0.85;
const PHOTO_HEIGHT = 3 / 4;

/** How much three photos as wide as the box have to shrink to fit its height. */
export function getStackProportion({ width, height }: Size): number {
  const stackHeight = VISIBLE_PHOTOS * PHOTO_HEIGHT * width;
  return stackHeight > 0 ? Math.min(height / stackHeight, 1) : 0;
}
