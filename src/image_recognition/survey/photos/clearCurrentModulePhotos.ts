import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';

/** Deletes the photos of a module that the promoter gives up; answers when all were tried. */
export async function clearCurrentModulePhotos(): Promise<void> {
  const photos = currentModule.get()?.photos ?? [];
  await Promise.all(photos.map(({ uri }) => removePhoto(uri)));
}
