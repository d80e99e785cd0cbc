import { removeFile } from '@/image_recognition/files/fileOperations';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';

/** Deletes the photos of a module that the promoter gives up; answers when all were tried. */
export async function clearCurrentModulePhotos(): Promise<void> {
  const photos = currentModule.get()?.photos ?? [];
  const paths = photos.flatMap(({ uri }) => [uri, getThumbnailFullPath(uri)]);
  await Promise.all(paths.map(removeFile));
}
