import type { Size } from '@/platform/pictures/ImageTransform';

/** A picture's scale and its shift from the middle. */
export interface ZoomTransform {
  scale: number;
  x: number;
  y: number;
}

/** Limits the shift so that the picture always fills its box. */
export function keepInside({ scale, x, y }: ZoomTransform, box: Size): ZoomTransform {
  'worklet';
  const clamp = (offset: number, length: number) => {
    const most = (length * (scale - 1)) / 2;
    return Math.min(Math.max(offset, -most), most);
  };
  return { scale, x: clamp(x, box.width), y: clamp(y, box.height) };
}

/** Enlarges the picture. The point between the fingers stays there, even when the fingers move. */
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
