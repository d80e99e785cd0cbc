import { rotateImage } from '@/image_recognition/files/ImageUtils';
import { ImageResizeModes } from '@/image_recognition/state/enums/camera';
import type { Size, TransformedImage } from '@/platform/pictures/ImageTransform';

interface PhotoTurn {
  path: string;
  /** In degrees. */
  rotate: number;
  /** The upright photo is made smaller to cover it. */
  target: Size;
  imageQuality: number;
}

/** Makes an upright copy of what the camera took. */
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
