import { isFreezerValidOrientation } from '@/image_recognition/camera/device/orientationRules';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraPhotoModules } from '@/image_recognition/camera/protocols/useCameraPhotoModules';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { useDeviceSensorOrientation } from '@/image_recognition/camera/protocols/useDeviceSensorOrientation';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { keepCurrentFreezerModule } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** Whether a chest freezer is photographed, and the phone is held over it as it should be. */
export function useFreezerProtocol() {
  const { protocol } = useCameraProtocol();
  const { orientation } = useDeviceOrientation();
  const { orientation: sensorOrientation } = useDeviceSensorOrientation();
  const { modules } = useCameraPhotoModules();
  const isFreezerContinued = useSignal(keepCurrentFreezerModule);

  const isProtocolActive = protocol === PhotoMode.HORIZONTAL;
  const hasCorrectOrientation =
    isProtocolActive && isFreezerValidOrientation(orientation, sensorOrientation);
  const lastFreezer = modules.findLast((module) => module.protocol === PhotoMode.HORIZONTAL);
  return {
    isProtocolActive,
    hasCorrectOrientation,
    showBlockOrientation: isProtocolActive && !hasCorrectOrientation,
    showLastPhotoPreview: hasCorrectOrientation && !!lastFreezer && isFreezerContinued,
    lastPhotoURI: lastFreezer?.photos.at(0)?.uri,
  };
}
