import { getFileName } from '@/image_recognition/files/photoPaths';
import { THUMB_SUFFIX } from '@/image_recognition/files/PhotoPathUtils';
import type {
  CapturedModule,
  CapturedPhoto,
} from '@/image_recognition/state/records/CapturedModule';
import { listPhotoPaths } from '@/image_recognition/survey/photos/moduleFolder';
import { readPhotoFileName } from '@/image_recognition/survey/photos/readPhotoFileName';

/**
 * The module's replaced photos that are still there because the app ended before they were removed.
 */
export async function listReplacedPhotos({ photos }: CapturedModule): Promise<CapturedPhoto[]> {
  const ownNames = photos.map(({ uri }) => getFileName(uri));
  const own = ownNames.map(readPhotoFileName).find(Boolean);
  if (!own) return [];
  return (await listPhotoPaths())
    .filter((path) => readPhotoFileName(path)?.displayIndex === own.displayIndex)
    .filter(
      (path) => !getFileName(path).includes(THUMB_SUFFIX) && !ownNames.includes(getFileName(path)),
    )
    .map((uri) => ({ uri }));
}
