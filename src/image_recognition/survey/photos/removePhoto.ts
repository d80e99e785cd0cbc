import { removeFile } from '@/image_recognition/files/fileOperations';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { files } from '@/platform/files';

/** Removes a photo with its thumbnail; false when there was none, or when it is still there. */
export async function removePhoto(address: string): Promise<boolean> {
  try {
    if ((await files.getInfo(address))?.isFolder !== false) return false;
    await removeFile(address);
    await removeFile(getThumbnailFullPath(address));
    return !(await files.getInfo(address));
  } catch (error) {
    audit({
      modules: LoggerModules.IR_FILE_UTILS,
      message: `Failed to remove photo ${address}: ${error}`,
      isError: true,
    });
    return false;
  }
}
