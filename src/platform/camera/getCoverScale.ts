import type { Size } from '@/platform/pictures/ImageTransform';

/** The factor by which a picture has to grow to fill a box while it is turned by these degrees. */
export function getCoverScale(picture: Size, box: Size, degrees: number): number {
  const angle = (degrees * Math.PI) / 180;
  const [sine, cosine] = [Math.abs(Math.sin(angle)), Math.abs(Math.cos(angle))];
  return Math.max(
    (box.width * cosine + box.height * sine) / picture.width,
    (box.width * sine + box.height * cosine) / picture.height,
  );
}
