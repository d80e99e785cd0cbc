import type { FocusPoint } from '@/image_recognition/camera/controls/focus/useCameraFocus';
import type { Size } from '@/platform/pictures/ImageTransform';

/** Bands along the edges of the camera's picture, in points, that belong to controls. */
export interface ExcludedBands {
  top?: number;
  left?: number;
  right?: number;
  bottom?: number;
}

export function isFocusPoint(
  { x, y }: FocusPoint,
  { width, height }: Size,
  { top = 0, left = 0, right = 0, bottom = 0 }: ExcludedBands,
): boolean {
  return x >= left && x <= width - right && y >= top && y <= height - bottom;
}
