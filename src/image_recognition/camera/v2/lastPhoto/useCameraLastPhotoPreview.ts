import { useFreezerProtocol } from '@/image_recognition/camera/protocols/useFreezerProtocol';
import { useInsufficientProtocol } from '@/image_recognition/camera/protocols/useInsufficientProtocol';
import { LastPhotoPreviewType } from '@/image_recognition/camera/v2/lastPhoto/LastPhotoPreviewType';

export function useCameraLastPhotoPreview() {
  const freezer = useFreezerProtocol();
  const stitching = useInsufficientProtocol();

  if (freezer.isProtocolActive) {
    return {
      isVisible: freezer.showLastPhotoPreview,
      lastPhotoURI: freezer.lastPhotoURI,
      type: LastPhotoPreviewType.LEFT,
    };
  }
  if (stitching.isProtocolActive) {
    return {
      isVisible: stitching.showLastPhotoPreview,
      lastPhotoURI: stitching.lastPhotoURI,
      type: LastPhotoPreviewType.UPPER,
    };
  }
  return { isVisible: false };
}
