import type { Size } from '@/platform/pictures/ImageTransform';

/** Three photos lie one below the other, and 85 % of each one's height is visible. */
const VISIBLE_PHOTOS = 3 * 0.85;
const PHOTO_HEIGHT = 3 / 4;

/** The factor by which three photos as wide as the box must shrink to fit its height. */
export function getStackProportion({ width, height }: Size): number {
  const stackHeight = VISIBLE_PHOTOS * PHOTO_HEIGHT * width;
  return stackHeight > 0 ? Math.min(height / stackHeight, 1) : 0;
}
