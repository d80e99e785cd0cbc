import { auditFileFailure } from '@/image_recognition/files/auditFileFailure';
import { formatBytesToMB } from '@/image_recognition/files/storageSizes';
import { FS_APP_CACHE_DIR } from '@/image_recognition/files/folders';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { FileInfo } from '@/platform/files/FileSystem';
import { files } from '@/platform/files/files';

/**
 * Removes the photos that captures and previews have left in the cache, except those of a running
 * capture.
 */
export async function clearAppCache(): Promise<void> {
  // Some systems give a file's age in whole seconds.
  const start = Math.floor(Date.now() / 1000) * 1000;
  try {
    const found = await getFiles();
    const size = formatBytesToMB(found.reduce((sum, file) => sum + file.size, 0));
    const photos = found.filter(
      ({ name, modifiedAt }) => /\.jpe?g$/i.test(name) && modifiedAt < start,
    );
    for (const { name } of photos) {
      await files
        .remove(`${FS_APP_CACHE_DIR}/${name}`)
        .catch((error) => auditFileFailure(`[clearAppCache] Error removing ${name}`, error));
    }
    auditLog(LoggerModules.IR_FILE_UTILS)(
      `[clearAppCache] Removing ${photos.length} files JPEG. App cache before clearing: ${size}.`,
    );
  } catch (error) {
    auditFileFailure('[clearAppCache] Error clearing JPEG cache', error);
  }
}

/** Lists the files that lie directly in the cache, not those in its folders. */
async function getFiles(): Promise<(FileInfo & { name: string })[]> {
  const found: (FileInfo & { name: string })[] = [];
  for (const name of await files.list(FS_APP_CACHE_DIR)) {
    try {
      const info = await files.getInfo(`${FS_APP_CACHE_DIR}/${name}`);
      if (info && !info.isFolder) found.push({ ...info, name });
    } catch (error) {
      auditFileFailure('[getFolderSize] Error getting folder size', error);
    }
  }
  return found;
}
