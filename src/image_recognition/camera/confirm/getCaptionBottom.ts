import { cameraAspectRatio } from '@/image_recognition/camera/device/cameraConstants';
import type { Size } from '@/platform/pictures/ImageTransform';
import { Spacing } from '@/ui/theme/Spacing';

/**
 * How far the caption lies above the foot of the area that shows an upright photo. On a short phone
 * it would lie half over the photo and half below it; there it keeps to one of them.
 */
export function getCaptionBottom({ width, height }: Size, captionHeight: number): number {
  const roomBelow = (height - width * cameraAspectRatio) / 2;
  if (roomBelow <= 0 || roomBelow >= captionHeight + Spacing.HUGE) return Spacing.HUGE;
  return roomBelow >= captionHeight ? (roomBelow - captionHeight) / 2 : roomBelow + Spacing.SMALL;
}
