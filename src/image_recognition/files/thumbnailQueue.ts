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
  /** Resolves to the thumbnail's path, or to the photo's address when making it failed. */
  making: Promise<string>;
}

const unfinished = new Map<string, UnfinishedThumbnail>();

/**
 * Remembers a thumbnail that is being made, so that others can wait before they move or remove its
 * photo.
 */
export function trackThumbnail(order: ThumbnailOrder, making: Promise<string>): Promise<string> {
  const path = getPhotoPath(order.uri);
  unfinished.set(path, { order, making });
  const forget = () => {
    // A photo that has moved away and back has a newer entry here.
    if (unfinished.get(path)?.making === making) unfinished.delete(path);
  };
  making.then(forget, forget);
  return making;
}

export const getUnfinishedThumbnail = (photo: string): UnfinishedThumbnail | undefined =>
  unfinished.get(getPhotoPath(photo));

/** Waits until no thumbnail of this photo, or of any photo in this folder, is being made. */
export async function waitForThumbnails(photoOrFolder: string): Promise<void> {
  const path = getPhotoPath(photoOrFolder);
  const makings = [...unfinished]
    .filter(([photo]) => photo === path || photo.startsWith(`${path}/`))
    .map(([, { making }]) => making);
  await Promise.allSettled(makings);
}
