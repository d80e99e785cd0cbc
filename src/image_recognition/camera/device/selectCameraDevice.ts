import {
  isMultiWideDevice,
  type AvailableCameraDevices,
} from '@/image_recognition/camera/device/cameraDevices';
import { CameraPhysicalDevice, ZoomFactor } from '@/image_recognition/state/enums/camera';
import type { CameraDevice } from '@/platform/camera/CameraSource';

interface LensChange {
  type: CameraPhysicalDevice;
  availableDevices: AvailableCameraDevices;
  currentDevice: CameraDevice | undefined;
}

interface CameraChoice {
  device: CameraDevice | undefined;
  physicalDeviceType: CameraPhysicalDevice;
  zoomFactor: ZoomFactor;
}

/**
 * Chooses the camera for a lens. A camera that joins several lenses stays in use, and only its zoom
 * changes.
 */
export function selectCameraDevice(change: LensChange): CameraChoice {
  const { type, availableDevices, currentDevice } = change;
  const isUltraWide = type === CameraPhysicalDevice.ULTRA_WIDE;
  const ofLens = isUltraWide ? availableDevices.ultraWide : availableDevices.wide;
  return {
    device: isMultiWideDevice(currentDevice) ? currentDevice : ofLens,
    physicalDeviceType: type,
    zoomFactor: isUltraWide ? ZoomFactor.ZOOM_0_5X : ZoomFactor.ZOOM_1X,
  };
}
