import { clearStoreModuleAndPreviewUseCase } from '@/image_recognition/state/capture/cameraResets';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { clearCurrentModulePhotos } from '@/image_recognition/survey/photos/clearCurrentModulePhotos';

/** Gives up the module under capture, with its photos; doesn't wait until they are gone. */
export function discardCurrentModule(): void {
  void clearCurrentModulePhotos();
  void onNextTick(clearStoreModuleAndPreviewUseCase);
  useModuleStore.getState().setCurrentModule(null);
}
