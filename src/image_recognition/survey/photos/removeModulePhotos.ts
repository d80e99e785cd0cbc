import type { CapturedPhoto } from '@/image_recognition/state/records/CapturedModule';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';
import { files } from '@/platform/files/files';

/**
 * Removes the photos of one module, beginning with the first: without that one, the others are
 * ignored after a restart. If the first photo can't be removed, all stay, and the answer is false.
 */
export async function removeModulePhotos([first, ...others]: CapturedPhoto[]): Promise<boolean> {
  if (first && !(await removePhoto(first.uri)) && (await files.getInfo(first.uri))) return false;
  for (const { uri } of others) await removePhoto(uri);
  return true;
}
