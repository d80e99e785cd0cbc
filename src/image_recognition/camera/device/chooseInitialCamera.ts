import {
  checkUltraWideSupport,
  getAvailableCameraDevices,
} from '@/image_recognition/camera/device/cameraDevices';
import {
  selectInitialCameraState,
  type CameraDeviceState,
} from '@/image_recognition/camera/device/selectInitialCameraState';
import { canUseUltraWideCamera } from '@/image_recognition/state/rules/cameraRules';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';

/**
 * Chooses a lens of the cameras that were loaded last, if possible the one that this user used
 * last.
 */
export function chooseInitialCamera(shouldResetZoomToDefault: boolean): CameraDeviceState {
  const availableDevices = getAvailableCameraDevices();
  return selectInitialCameraState({
    availableDevices,
    isUltraWideSupported: checkUltraWideSupport(availableDevices, canUseUltraWideCamera()),
    zoomFactor: currentZoomMode.get().zoomFactor,
    shouldResetZoomToDefault,
  });
}
