import { removeFile } from '@/image_recognition/files/fileOperations';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import { waitForThumbnails } from '@/image_recognition/files/thumbnailQueue';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { files } from '@/platform/files/files';

/** Removes a photo with its thumbnail; false when there was no photo or it couldn't be removed. */
export async function removePhoto(address: string): Promise<boolean> {
  try {
    if ((await files.getInfo(address))?.isFolder !== false) return false;
    await waitForThumbnails(address);
    await removeFile(address);
    await removeFile(getThumbnailFullPath(address));
    return !(await files.getInfo(address));
  } catch (error) {
    auditLog(LoggerModules.IR_FILE_UTILS).error(`Failed to remove photo ${address}: ${error}`);
    return false;
  }
}
