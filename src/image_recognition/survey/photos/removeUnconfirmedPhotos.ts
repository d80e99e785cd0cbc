import {
  cleanCachePhotos,
  createDirectoryIfNotExists,
} from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';

/** For the start of a session: an app that was ended while it asked about a photo leaves it behind. */
export async function removeUnconfirmedPhotos(): Promise<void> {
  await createDirectoryIfNotExists(FS_SURVEY_CACHE_DIR);
  await cleanCachePhotos(FS_SURVEY_CACHE_DIR);
}
