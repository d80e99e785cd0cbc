import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  currentModule,
  hasClosedThirdPhotoDialog,
  isVisibleDiscardPhotoDialog,
  isVisibleFreezerCameraDialog,
  isVisibleThirdPhotoDialog,
  keepCurrentFreezerModule,
  moduleToEdit,
  userHasChangedPhotoMode,
} from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** Forgets the stitched module under capture and the photo that waits for its confirmation. */
export function clearStoreModuleAndPreviewUseCase(): void {
  currentModule.set(null);
  useCameraPreviewStore.getState().setCameraPreview(null);
  isVisibleDiscardPhotoDialog.set(false);
  userHasChangedPhotoMode.set(false);
  hasClosedThirdPhotoDialog.set(false);
}

/** Resets the signals after a stitched module was stored. */
export function finishInsufficientDistanceModuleSignals(): void {
  hasClosedThirdPhotoDialog.set(false);
  clearStoreModuleAndPreviewUseCase();
  moduleToEdit.set(null);
}

export function clearCameraStoreUseCase(): void {
  useCameraPreviewStore.getState().setCameraPreview(null);
  useCameraStore.getState().resetCameraScreenState();
}

/** Resets the signals when the first-generation camera closes. */
export const clearSignalsOnCloseScreen = (): void => void onNextTick(clearModuleSignals);

/** Resets the signals when the second-generation camera closes. */
export function clearCameraSignals(): void {
  onNextTick(() => {
    clearModuleSignals();
    isVisibleDiscardPhotoDialog.set(false);
    isVisibleThirdPhotoDialog.set(false);
    userHasChangedPhotoMode.set(false);
    hasClosedThirdPhotoDialog.set(false);
  });
}

function clearModuleSignals(): void {
  moduleToEdit.set(null);
  currentModule.set(null);
  keepCurrentFreezerModule.set(false);
  isVisibleFreezerCameraDialog.set(false);
}
