import { formatFilePhotoPathList } from '@/image_recognition/files/photoPaths';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';

/**
 * The photos of the stitched module, with the new one that joins the module only when it is
 * confirmed.
 */
export function handleInsufficientDistancePhotos(
  currentModule: CapturedModule | null,
  cameraPreview: CapturedModule,
): string[] {
  const uris = (currentModule?.photos ?? []).map(({ uri }) => uri);
  const newPhoto = cameraPreview.photos.at(0);
  return newPhoto && !uris.includes(newPhoto.uri) ? [...uris, newPhoto.uri] : uris;
}

export const handleSufficientDistancePhoto = (): string[] =>
  (useCameraPreviewStore.getState().cameraPreview?.photos ?? []).map(({ uri }) => uri);

export const handleFreezerPhotos = (): string[] =>
  formatFilePhotoPathList(handleSufficientDistancePhoto());
