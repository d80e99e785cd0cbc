import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { currentModule } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { removePhoto } from '@/image_recognition/survey/photos/removePhoto';

/** Discards the photo that waits for its confirmation; doesn't wait until its file is gone. */
export function removeCurrentPhoto(): void {
  const { cameraPreview, setCameraPreview } = useCameraPreviewStore.getState();
  const photo = cameraPreview?.photos.at(0);
  try {
    if (photo?.uri) void removePhoto(photo.uri);
    // A stitched photo joins its module when it is confirmed.
    if (currentModule.get()?.protocol === PhotoMode.SUFFICIENT) currentModule.set(null);
  } catch (error) {
    auditLog(LoggerModules.IR_CAMERA).error(`Error @ removePhotos(): ${error}`);
  } finally {
    setCameraPreview(null);
  }
}
