import { moveFile, type FileMove } from '@/image_recognition/files/fileOperations';
import { resizeImage } from '@/image_recognition/files/ImageUtils';
import { formatFilePhotoPath, getFileName } from '@/image_recognition/files/photoPaths';
import {
  getUnfinishedThumbnail,
  trackThumbnail,
  type ThumbnailOrder,
} from '@/image_recognition/files/thumbnailQueue';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { files } from '@/platform/files/files';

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

/**
 * Answers the thumbnail's path, or the photo's when there is none. It can be put off until something
 * more urgent is done.
 */
export const savePhotoThumbnail = (
  order: ThumbnailOrder,
  start?: Promise<unknown>,
): Promise<string> =>
  trackThumbnail(order, start ? start.then(() => makeThumbnail(order)) : makeThumbnail(order));

/**
 * For after a photo has moved: its thumbnail follows. One that isn't there yet is made afterwards,
 * from the moved photo, and nobody waits for it here.
 */
export async function moveThumbnail({ sourcePath, destinationPath }: FileMove): Promise<void> {
  const place = getThumbnailFullPath(destinationPath);
  const unfinished = getUnfinishedThumbnail(sourcePath);
  if (!unfinished) {
    await moveFile({ sourcePath: getThumbnailFullPath(sourcePath), destinationPath: place });
    return;
  }
  const { order, making } = unfinished;
  const movedOrder = { ...order, uri: formatFilePhotoPath(destinationPath) };
  const finish = async (made: string) =>
    made === order.uri
      ? makeThumbnail(movedOrder)
      : moveFile({ sourcePath: made, destinationPath: place });
  void trackThumbnail(movedOrder, making.then(finish));
}

async function makeThumbnail(order: ThumbnailOrder): Promise<string> {
  const { uri, width, height, quality = 70 } = order;
  try {
    // Whoever moved the photo away has its thumbnail made where it is now.
    if (!(await files.getInfo(uri))) return uri;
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
