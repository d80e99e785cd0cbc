import { getModuleToReplace } from '@/image_recognition/camera/protocols/getModuleToReplace';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import {
  MIN_STITCHED_PHOTOS,
  storeInsufficientDistanceModulePhoto,
} from '@/image_recognition/state/capture/shelfModules';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { storeCapturedPhotos } from '@/image_recognition/survey/photos/storeCapturedPhotos';

/**
 * Adds the confirmed photo to the stitched module, and answers how many photos the module has now.
 * From the second photo on the photos are stored, so that a restart finds them. If that fails,
 * nothing has changed, and the photo still waits for its confirmation.
 */
export async function confirmStitchedPhoto(): Promise<number> {
  const { cameraPreview } = useCameraPreviewStore.getState();
  if (!cameraPreview) return 0;

  let photos = [...(currentModule.get()?.photos ?? []), ...cameraPreview.photos];
  if (photos.length >= MIN_STITCHED_PHOTOS) {
    const moduleToEdit = getModuleToReplace();
    photos = await storeCapturedPhotos({ protocol: PhotoMode.INSUFFICIENT, photos, moduleToEdit });
    photos = photos.map((photo) => ({ ...photo, uri: formatFilePhotoPath(photo.uri) }));
  }
  useModuleStore.getState().addInsufficientDistancePhoto(cameraPreview);
  const count = storeInsufficientDistanceModulePhoto();
  const module = currentModule.get();
  if (module) currentModule.set({ ...module, photos });
  return count;
}
