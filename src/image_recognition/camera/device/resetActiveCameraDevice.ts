import { chooseInitialCamera } from '@/image_recognition/camera/device/chooseInitialCamera';
import { saveCurrentZoomMode } from '@/image_recognition/camera/device/saveCurrentZoomMode';
import type { CameraDeviceState } from '@/image_recognition/camera/device/selectInitialCameraState';
import { saveActiveCameraState } from '@/image_recognition/state/capture/cameraSetters';

/** Chooses the second-generation camera's lens anew, as every change of the protocol does. */
export function resetActiveCameraDevice(shouldResetZoomToDefault = false): CameraDeviceState {
  const state = chooseInitialCamera(shouldResetZoomToDefault);
  saveActiveCameraState(state);
  saveCurrentZoomMode({
    cameraPhysicalDevice: state.currentPhysicalDeviceType,
    zoomFactor: state.zoomFactor,
  });
  return state;
}
