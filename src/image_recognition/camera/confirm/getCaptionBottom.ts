import { cameraAspectRatio } from '@/image_recognition/camera/device/cameraConstants';
import type { Size } from '@/platform/pictures/ImageTransform';
import { Spacing } from '@/ui/theme/Spacing';

/**
 * The caption's distance from the lower edge of the area, which shows an upright photo in its
 * middle. On short screens the caption would cross the photo's edge, so it moves above or below
 * that edge.
 */
export function getCaptionBottom({ width, height }: Size, captionHeight: number): number {
  const roomBelow = (height - width * cameraAspectRatio) / 2;
  if (roomBelow <= 0 || roomBelow >= captionHeight + Spacing.HUGE) return Spacing.HUGE;
  return roomBelow >= captionHeight ? (roomBelow - captionHeight) / 2 : roomBelow + Spacing.SMALL;
}
