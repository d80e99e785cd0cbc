import { FS_SURVEY_BASE_PATH, FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import { files } from '@/platform/files/files';

/**
 * For tests: makes a photo and its thumbnail as the camera does; the photo's content is its name.
 */
export async function takeTestPhoto(name: string): Promise<string> {
  const path = `${FS_SURVEY_CACHE_DIR}/${name}.jpg`;
  await files.createFolder(FS_SURVEY_CACHE_DIR);
  await files.write(path, new TextEncoder().encode(name));
  await files.write(getThumbnailFullPath(path), new Uint8Array());
  return path;
}

export const readTestPhoto = async (uri: string): Promise<string> =>
  new TextDecoder().decode(await files.read(uri));

/** For tests: removes all photos. */
export async function removeTestPhotos(): Promise<void> {
  for (const folder of [FS_SURVEY_BASE_PATH, FS_SURVEY_CACHE_DIR]) {
    if (await files.getInfo(folder)) await files.remove(folder);
  }
}
