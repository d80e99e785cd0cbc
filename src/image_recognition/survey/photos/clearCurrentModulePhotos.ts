import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { removeModulePhotos } from '@/image_recognition/survey/photos/removeModulePhotos';

/** Deletes the photos of a module that the promoter gives up; answers when all were tried. */
export async function clearCurrentModulePhotos(): Promise<void> {
  await removeModulePhotos(currentModule.get()?.photos ?? []);
}
