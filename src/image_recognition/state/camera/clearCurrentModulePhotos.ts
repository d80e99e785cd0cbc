import { removeFile } from '@/image_recognition/files/fileOperations';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';

/** Deletes the photos of a module that the promoter gives up; answers when all were tried. */
export async function clearCurrentModulePhotos(): Promise<void> {
  const photos = currentModule.get()?.photos ?? [];
  await Promise.all(photos.map(({ uri }) => removeFile(uri)));
}
