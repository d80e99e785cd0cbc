import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { removeModulePhotos } from '@/image_recognition/survey/photos/removeModulePhotos';

/** Deletes the photos of the current module when the promoter gives it up. */
export async function clearCurrentModulePhotos(): Promise<void> {
  await removeModulePhotos(currentModule.get()?.photos ?? []);
}
