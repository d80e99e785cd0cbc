import {
  checkUltraWideSupport,
  getAvailableCameraDevices,
} from '@/image_recognition/camera/device/cameraDevices';
import { saveCurrentZoomMode } from '@/image_recognition/camera/device/saveCurrentZoomMode';
import {
  selectInitialCameraState,
  type CameraDeviceState,
} from '@/image_recognition/camera/device/selectInitialCameraState';
import { saveActiveCameraState } from '@/image_recognition/state/capture/cameraSetters';
import { canUseUltraWideCamera } from '@/image_recognition/state/rules/cameraRules';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';

/** Chooses the second-generation camera's lens anew; every change of the protocol does. */
export function resetActiveCameraDevice(shouldResetZoomToDefault = false): CameraDeviceState {
  const availableDevices = getAvailableCameraDevices();
  const state = selectInitialCameraState({
    availableDevices,
    isUltraWideSupported: checkUltraWideSupport(availableDevices, canUseUltraWideCamera()),
    zoomFactor: currentZoomMode.get().zoomFactor,
    shouldResetZoomToDefault,
  });
  saveActiveCameraState(state);
  saveCurrentZoomMode({
    cameraPhysicalDevice: state.currentPhysicalDeviceType,
    zoomFactor: state.zoomFactor,
  });
  return state;
}
