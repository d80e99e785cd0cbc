import { rotateImage } from '@/image_recognition/files/ImageUtils';
import { ImageResizeModes } from '@/image_recognition/state/enums/camera';
import type { Size, TransformedImage } from '@/platform/pictures/ImageTransform';

interface PhotoTurn {
  path: string;
  /** The clockwise rotation in degrees. */
  rotate: number;
  /** The upright photo is scaled down until it just covers this size. */
  target: Size;
  imageQuality: number;
}

/** Makes an upright copy of a photo from the camera. */
export const turnPhoto = ({
  path,
  rotate,
  target,
  imageQuality,
}: PhotoTurn): Promise<TransformedImage> =>
  rotateImage({
    uri: path,
    width: target.width,
    height: target.height,
    rotate,
    quality: imageQuality,
    options: { mode: ImageResizeModes.COVER, onlyScaleDown: true },
  });
