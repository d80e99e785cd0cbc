import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type {
  ActiveCameraDevice,
  AngleReading,
  CameraRef,
  CameraSetting,
  CameraSettings,
} from '@/image_recognition/state/records/CameraState';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  currentModule,
  userHasChangedPhotoMode,
} from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { throttle } from '@/services/throttle';

export const saveCurrentPhotoMode = (mode: PhotoMode): void =>
  setSignalAsync(currentPhotoMode, mode);

export const saveCurrentModule = (module: CapturedModule | null): void =>
  setSignalAsync(currentModule, module);

export const saveUserHasChangePhotoMode = (hasChanged: boolean): void =>
  setSignalAsync(userHasChangedPhotoMode, hasChanged);

export const initializeCameraRef = (cameraRef: CameraRef): void =>
  void onNextTick(() => useCameraStore.getState().setCameraRef(cameraRef));

/** Keeps the module that waits for the promoter's confirmation. */
export const saveCameraPreview = (module: CapturedModule | null): void =>
  void onNextTick(() => useCameraPreviewStore.getState().setCameraPreview(module));

export const saveCameraSetting = (
  name: keyof CameraSettings,
  status: CameraSetting['status'],
): void => useCameraStore.getState().updateCameraSetting(name, { status });

export const saveActiveCameraDevice = (device: ActiveCameraDevice): void =>
  useCameraStore.getState().setActiveCameraDevice(device ?? null);

interface ActiveCameraState {
  currentDevice: ActiveCameraDevice;
  isUltraWideSupported: boolean;
}

export function saveActiveCameraState(state: ActiveCameraState): void {
  saveActiveCameraDevice(state.currentDevice);
  useCameraStore.getState().setActiveCameraIsUltraWideSupported(state.isUltraWideSupported);
}

/** Throttled, because the sensors report many times a second. */
export const saveCurrentAngleStatus = throttle(
  (status: AngleReading | null) => useCameraStore.getState().setCurrentAngleStatus(status),
  500,
);
