import { auditFileFailure } from '@/image_recognition/files/auditFileFailure';
import { formatBytesToMB } from '@/image_recognition/files/storageSizes';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { getFolderPath, getPhotoPath } from '@/image_recognition/files/photoPaths';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import { files } from '@/platform/files/files';
import { plainPath } from '@/platform/files/plainPath';

/** Creates a survey module's folder if needed; false when that fails. */
export async function isValidDestinationFolder(name: string): Promise<boolean> {
  try {
    await files.createFolder(`${FS_SURVEY_BASE_PATH}/${name}`);
    return true;
  } catch (error) {
    auditFileFailure(`[isValidDestinationFolder] Error creating folder at path: ${name}`, error);
    return false;
  }
}

export async function createDirectoryIfNotExists(path: string): Promise<void> {
  try {
    await files.createFolder(getPhotoPath(path));
  } catch (error) {
    auditFileFailure(
      `[createDirectoryIfNotExists] Error creating directory at path: ${path}`,
      error,
    );
  }
}

export interface FileMove {
  sourcePath: string;
  destinationPath: string;
}

/** Moves a file and answers its path afterwards, which is the old one when the move failed. */
export async function moveFile({ sourcePath, destinationPath }: FileMove): Promise<string> {
  try {
    const destination = getPhotoPath(destinationPath);
    await createDirectoryIfNotExists(getFolderPath(destination));
    await files.move(getPhotoPath(sourcePath), destination);
    return destination;
  } catch (error) {
    auditFileFailure(
      `[moveFile] Error moving file from ${sourcePath} to ${destinationPath}`,
      error,
    );
    return sourcePath;
  }
}

export async function removeFile(path: string): Promise<void> {
  try {
    if (!(await files.getInfo(path))) return;
    await files.remove(path);
    auditLog(LoggerModules.IR_FILE_UTILS)(`[removeFile] File removed at path: ${path}`);
  } catch (error) {
    auditFileFailure(`[removeFile] Error removing file at path: ${path}`, error);
  }
}

/** Answers true when the folder existed and has been removed completely. */
export async function removeFolder(
  path: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<boolean> {
  try {
    // Without a survey's id, the path is that of the folder with all surveys.
    if (`${FS_SURVEY_BASE_PATH}/`.startsWith(`${plainPath(path)}/`)) return false;
    if (!(await files.getInfo(path))?.isFolder) return false;
    await files.remove(path);
    return true;
  } catch (error) {
    auditFileFailure(`[removeFolder] Error removing folder at path: ${path}`, error, traceContext);
    return false;
  }
}

/** Starts removing the photos, but doesn't wait until they are gone. */
export async function cleanCachePhotos(folder: string): Promise<void> {
  try {
    const names = await files.list(getPhotoPath(folder));
    for (const name of names.filter((each) => each.includes('.JPEG'))) {
      files.remove(`${folder}/${name}`).catch(() => {});
    }
  } catch (error) {
    auditFileFailure(`[cleanCachePhotos] Error cleaning cache photos at path: ${folder}`, error);
  }
}

export async function getFileSizeInMB(path: string): Promise<string> {
  try {
    const info = await files.getInfo(path);
    if (!info) throw new Error('No such file');
    return formatBytesToMB(info.size);
  } catch (error) {
    auditFileFailure(`[getFileSizeInMB] Error getting file size for path: ${path}`, error);
    return formatBytesToMB(0);
  }
}
