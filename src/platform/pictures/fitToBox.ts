import type { FitOptions, Size } from '@/platform/pictures/ImageTransform';

/** The size in whole pixels that a picture has once it is fitted to a box. */
export function fitToBox(
  picture: Size,
  box: Size,
  { mode = 'contain', onlyScaleDown = false }: FitOptions = {},
): Size {
  let [x, y] = [box.width / picture.width, box.height / picture.height];
  if (mode !== 'stretch') x = y = mode === 'cover' ? Math.max(x, y) : Math.min(x, y);
  const scale = (length: number, factor: number) =>
    Math.max(1, Math.round(length * (onlyScaleDown ? Math.min(factor, 1) : factor)));
  return { width: scale(picture.width, x), height: scale(picture.height, y) };
}
