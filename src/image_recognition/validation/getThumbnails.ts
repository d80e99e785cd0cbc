import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import type { CapturedPhoto } from '@/image_recognition/state/records/CapturedModule';

/** What an image view takes to show the photos small. */
export const getThumbnails = (photos: CapturedPhoto[]): string[] =>
  photos.map(({ uri }) => formatFilePhotoPath(getThumbnailFullPath(uri)));
