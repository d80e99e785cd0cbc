import type { Size } from '@/platform/pictures/ImageTransform';

/** How a picture is enlarged and moved, both from its middle. */
export interface ZoomTransform {
  scale: number;
  x: number;
  y: number;
}

/** Keeps the picture's edges from coming inside its box. */
export function keepInside({ scale, x, y }: ZoomTransform, box: Size): ZoomTransform {
  'worklet';
  const clamp = (offset: number, length: number) => {
    const most = (length * (scale - 1)) / 2;
    return Math.min(Math.max(offset, -most), most);
  };
  return { scale, x: clamp(x, box.width), y: clamp(y, box.height) };
}

/** Enlarges the picture so that what lies under the fingers stays there; they may move as well. */
export function zoomAround(
  start: ZoomTransform,
  scale: number,
  fingers: { from: { x: number; y: number }; to: { x: number; y: number } },
  box: Size,
): ZoomTransform {
  'worklet';
  const move = (from: number, to: number, offset: number, length: number) =>
    to - length / 2 - ((from - length / 2 - offset) * scale) / start.scale;
  const { from, to } = fingers;
  return keepInside(
    {
      scale,
      x: move(from.x, to.x, start.x, box.width),
      y: move(from.y, to.y, start.y, box.height),
    },
    box,
  );
}
