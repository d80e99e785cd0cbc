import { CameraPhysicalDevice } from '@/image_recognition/state/enums/CameraPhysicalDevice';
import { PhotoMode } from '@/image_recognition/state/enums/PhotoMode';
import { ZoomFactor } from '@/image_recognition/state/enums/ZoomFactor';
import { createSignal } from '@/image_recognition/state/signals/createSignal';

export interface ZoomMode {
  device: CameraPhysicalDevice;
  zoomFactor: ZoomFactor;
}

export const defaultZoomMode: ZoomMode = {
  device: CameraPhysicalDevice.WIDE,
  zoomFactor: ZoomFactor.ZOOM_1X,
};

/** The capture protocol. */
export const currentPhotoMode = createSignal<PhotoMode>(PhotoMode.SUFFICIENT);
export const currentZoomMode = createSignal(defaultZoomMode);

/** Remote flags; the users are ids separated by ";". */
export const shouldUseUltraWideCamera = createSignal(false);
export const usersAllowedUseUltraWideCamera = createSignal('');
export const isTutorialIRCameraEnabled = createSignal(true);
export const shouldUseHighResolution = createSignal(false);
export const usersAllowedUseHighResolution = createSignal('');
