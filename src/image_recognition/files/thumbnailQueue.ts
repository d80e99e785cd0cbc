import { getPhotoPath } from '@/image_recognition/files/photoPaths';

export interface ThumbnailOrder {
  /** The photo's address. */
  uri: string;
  width: number;
  height: number;
  quality?: number;
}

interface UnfinishedThumbnail {
  order: ThumbnailOrder;
  /** Answers the thumbnail's path, or the photo's address when there is none. */
  making: Promise<string>;
}

const unfinished = new Map<string, UnfinishedThumbnail>();

/** Lets whoever moves or removes the photo or its folder know of the thumbnail that is being made. */
export function trackThumbnail(order: ThumbnailOrder, making: Promise<string>): Promise<string> {
  const path = getPhotoPath(order.uri);
  unfinished.set(path, { order, making });
  const forget = () => unfinished.delete(path);
  making.then(forget, forget);
  return making;
}

export const getUnfinishedThumbnail = (photo: string): UnfinishedThumbnail | undefined =>
  unfinished.get(getPhotoPath(photo));

/** The thumbnail of the photo, or of each photo in the folder, is there, or there will be none. */
export async function waitForThumbnails(photoOrFolder: string): Promise<void> {
  const path = getPhotoPath(photoOrFolder);
  const makings = [...unfinished]
    .filter(([photo]) => photo === path || photo.startsWith(`${path}/`))
    .map(([, { making }]) => making);
  await Promise.allSettled(makings);
}
