import { getPhotoPath } from '@/image_recognition/files/photoPaths';

const unfinished = new Map<string, Promise<unknown>>();

/** Lets whoever moves or removes the photo wait until its thumbnail has been made. */
export function trackThumbnail<Result>(photo: string, making: Promise<Result>): Promise<Result> {
  const path = getPhotoPath(photo);
  unfinished.set(path, making);
  const forget = () => unfinished.delete(path);
  making.then(forget, forget);
  return making;
}

/** The photo's thumbnail is there, or there will be none. */
export async function waitForThumbnail(photo: string): Promise<void> {
  await unfinished.get(getPhotoPath(photo))?.catch(() => undefined);
}
