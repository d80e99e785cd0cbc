import { isLandscapeOrientation } from '@/image_recognition/camera/device/orientationRules';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { useCurrentModule } from '@/image_recognition/camera/protocols/useCurrentModule';
import { PhotoMode } from '@/image_recognition/state/enums/modules';

/** Whether stitched photos are being taken, and whether the phone is held in landscape for them. */
export function useInsufficientProtocol() {
  const { protocol } = useCameraProtocol();
  const { orientation } = useDeviceOrientation();
  const { lastPhoto } = useCurrentModule();

  const isProtocolActive = protocol === PhotoMode.INSUFFICIENT;
  const hasCorrectOrientation = isProtocolActive && isLandscapeOrientation(orientation);
  return {
    isProtocolActive,
    hasCorrectOrientation,
    showBlockOrientation: isProtocolActive && !hasCorrectOrientation,
    showLastPhotoPreview: hasCorrectOrientation && !!lastPhoto,
    lastPhotoURI: lastPhoto?.uri,
  };
}
