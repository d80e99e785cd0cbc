import { isFreezerValidOrientation } from '@/image_recognition/camera/device/orientationRules';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraPhotoModules } from '@/image_recognition/camera/protocols/useCameraPhotoModules';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import {
  keepCurrentFreezerModule,
  sensorOrientation,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** How the phone is held over a chest freezer, according to its gravity sensor. */
export const useDeviceSensorOrientation = () => ({ orientation: useSignal(sensorOrientation) });

/**
 * Whether a chest freezer is being photographed, and whether the phone is held correctly for it.
 */
export function useFreezerProtocol() {
  const { protocol } = useCameraProtocol();
  const { orientation } = useDeviceOrientation();
  const sensor = useDeviceSensorOrientation();
  const { modules } = useCameraPhotoModules();
  const isFreezerContinued = useSignal(keepCurrentFreezerModule);

  const isProtocolActive = protocol === PhotoMode.HORIZONTAL;
  const hasCorrectOrientation =
    isProtocolActive && isFreezerValidOrientation(orientation, sensor.orientation);
  const lastFreezer = modules.findLast((module) => module.protocol === PhotoMode.HORIZONTAL);
  return {
    isProtocolActive,
    hasCorrectOrientation,
    showBlockOrientation: isProtocolActive && !hasCorrectOrientation,
    showLastPhotoPreview: hasCorrectOrientation && !!lastFreezer && isFreezerContinued,
    lastPhotoURI: lastFreezer?.photos.at(0)?.uri,
  };
}
