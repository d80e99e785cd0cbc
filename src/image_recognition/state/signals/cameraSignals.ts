import { CameraPhysicalDevice, ZoomFactor } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { createSignal } from '@/services/createSignal';

export interface ZoomMode {
  device: CameraPhysicalDevice;
  zoomFactor: ZoomFactor;
}

export const defaultZoomMode: ZoomMode = {
  device: CameraPhysicalDevice.WIDE,
  zoomFactor: ZoomFactor.ZOOM_1X,
};

/** The camera's capture protocol. */
export const currentPhotoMode = createSignal<PhotoMode>(PhotoMode.SUFFICIENT);
export const currentZoomMode = createSignal(defaultZoomMode);

/** Remote flags; a list of users consists of ids separated by ";". */
export const shouldUseUltraWideCamera = createSignal(false);
export const usersAllowedUseUltraWideCamera = createSignal('');
export const isTutorialIRCameraEnabled = createSignal(true);
export const shouldUseHighResolution = createSignal(false);
export const usersAllowedUseHighResolution = createSignal('');
