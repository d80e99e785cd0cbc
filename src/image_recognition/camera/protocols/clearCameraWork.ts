import {
  clearCameraSignals,
  clearCameraStoreUseCase,
} from '@/image_recognition/state/capture/cameraResets';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { clearCurrentModulePhotos } from '@/image_recognition/survey/photos/clearCurrentModulePhotos';

/** Discards the unfinished module and its files; confirmed modules stay. */
export async function clearCameraWork(): Promise<void> {
  await clearCurrentModulePhotos();
  clearCameraSignals();
  clearCameraStoreUseCase();
  useModuleStore.getState().setCurrentModule(null);
}
