import { moveFile } from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';

/** Keeps the photo until it is confirmed; answers its address, which stays the old one after a failure. */
export async function cachePhoto(sourcePath: string, name: string): Promise<string> {
  const destinationPath = `${FS_SURVEY_CACHE_DIR}/${name}.JPEG`;
  return formatFilePhotoPath(await moveFile({ sourcePath, destinationPath }));
}
