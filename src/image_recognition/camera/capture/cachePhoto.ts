import { moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';

/**
 * Moves a new photo to the folder for unconfirmed photos. Answers its new address, or the old one
 * when moving failed.
 */
export async function cachePhoto(sourcePath: string, name: string): Promise<string> {
  const destinationPath = `${FS_SURVEY_CACHE_DIR}/${name}.JPEG`;
  return formatFilePhotoPath(await moveFile({ sourcePath, destinationPath }));
}
