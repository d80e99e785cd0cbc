import { clearStoreModuleAndPreviewUseCase } from '@/image_recognition/state/capture/cameraResets';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { clearCurrentModulePhotos } from '@/image_recognition/survey/photos/clearCurrentModulePhotos';

/** Discards the unfinished module; doesn't wait until its photos are removed. */
export function discardCurrentModule(): void {
  void clearCurrentModulePhotos();
  void onNextTick(clearStoreModuleAndPreviewUseCase);
  useModuleStore.getState().setCurrentModule(null);
}
