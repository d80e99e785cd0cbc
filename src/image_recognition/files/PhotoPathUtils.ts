import { moveFile } from '@/image_recognition/files/fileOperations';
import { resizeImage } from '@/image_recognition/files/ImageUtils';
import { getFileName } from '@/image_recognition/files/photoPaths';
import { trackThumbnail } from '@/image_recognition/files/thumbnailQueue';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

export const THUMB_SUFFIX = '_thumb';

/** The thumbnail's name; empty for a name without a beginning. */
export function getThumbnailFileName(path: string): string {
  const name = getFileName(path);
  return name.startsWith('.') ? '' : addSuffix(name);
}

/** The thumbnail lies beside its photo. */
export function getThumbnailFullPath(path: string): string {
  const name = getFileName(path);
  return name && path.slice(0, path.length - name.length) + addSuffix(name);
}

interface Photo {
  uri: string;
  width: number;
  height: number;
  quality?: number;
}

/**
 * Answers the thumbnail's path, or the photo's when there is none. It can be put off until something
 * more urgent is done.
 */
export const savePhotoThumbnail = (photo: Photo, start?: Promise<unknown>): Promise<string> =>
  trackThumbnail(photo.uri, start ? start.then(() => makeThumbnail(photo)) : makeThumbnail(photo));

async function makeThumbnail({ uri, width, height, quality = 70 }: Photo): Promise<string> {
  try {
    const box = { width: width / 4, height: height / 4 };
    const thumbnail = await resizeImage({ uri, ...box, quality, options: { onlyScaleDown: true } });
    return await moveFile({
      sourcePath: thumbnail.uri,
      destinationPath: getThumbnailFullPath(uri),
    });
  } catch (error) {
    auditLog([LoggerModules.IR_PHOTO_UTILS]).error(`Error saving photo thumbnail: ${error}`);
    return uri;
  }
}

function addSuffix(name: string): string {
  const pieces = name.split('.');
  return name && `${pieces[0]}${THUMB_SUFFIX}.${pieces.at(-1)}`;
}
