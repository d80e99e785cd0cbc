import { getAvailableCameraDevices } from '@/image_recognition/camera/device/cameraDevices';
import { saveCurrentZoomMode } from '@/image_recognition/camera/device/saveCurrentZoomMode';
import { selectCameraDevice } from '@/image_recognition/camera/device/selectCameraDevice';
import { saveActiveCameraDevice } from '@/image_recognition/state/capture/cameraSetters';
import type { CameraPhysicalDevice } from '@/image_recognition/state/enums/camera';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** Changes the lens of the second-generation camera. */
export function selectActiveCameraDevice(type: CameraPhysicalDevice): void {
  const { device, zoomFactor } = selectCameraDevice({
    type,
    availableDevices: getAvailableCameraDevices(),
    currentDevice: useCameraStore.getState().activeCameraDevice ?? undefined,
  });
  saveActiveCameraDevice(device);
  saveCurrentZoomMode({ cameraPhysicalDevice: type, zoomFactor });
}
