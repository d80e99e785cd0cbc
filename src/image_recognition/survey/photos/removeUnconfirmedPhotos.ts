import {
  cleanCachePhotos,
  createDirectoryIfNotExists,
} from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';

/** Removes photos that are left because an earlier session ended before they were confirmed. */
export async function removeUnconfirmedPhotos(): Promise<void> {
  await createDirectoryIfNotExists(FS_SURVEY_CACHE_DIR);
  await cleanCachePhotos(FS_SURVEY_CACHE_DIR);
}
