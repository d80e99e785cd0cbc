import { transformImage } from '@/platform/pictures/images';
import type {
  FitOptions,
  ImageTransform,
  TransformedImage,
} from '@/platform/pictures/ImageTransform';

interface ImageResize {
  uri: string;
  width: number;
  height: number;
  quality: number;
  options?: FitOptions;
  keepMeta?: boolean;
  outputPath?: string;
  format?: ImageTransform['format'];
}

interface ImageRotation extends Omit<ImageResize, 'quality'> {
  /** The clockwise rotation in degrees. */
  rotate: number;
  quality?: number;
}

/** Makes a rotated copy of a photo that fits into the given width and height. */
export const rotateImage = ({
  width,
  height,
  options,
  format = 'JPEG',
  quality = 100,
  ...rest
}: ImageRotation): Promise<TransformedImage> =>
  transformImage({ ...rest, box: { width, height }, fit: options, format, quality });

/** Makes a copy of a photo that fits into the given width and height. */
export const resizeImage = (resize: ImageResize): Promise<TransformedImage> =>
  rotateImage({ ...resize, rotate: 0 });
