import type { ModuleRecord } from '@/database/schemas/imageRecognition';

interface PhotoWithUrl {
  /** Where to upload the photo; absent when the service gave too few addresses. */
  serverUrl?: string;
  /** The photo's name in the survey's folder. */
  localPath: string;
}

/** Gives each photo its upload address; fails when there are more addresses than photos. */
export function zipPhotosWithUrls(
  urls: readonly string[],
  photos: ModuleRecord['photos'],
): PhotoWithUrl[] {
  if (urls.length > photos.length) {
    throw new Error(`${urls.length} addresses for ${photos.length} photos`);
  }
  return photos.map(({ filename }, index) => ({ serverUrl: urls[index], localPath: filename }));
}
