import { useCameraPreviewParams } from '@/image_recognition/camera/confirm/useCameraPreviewParams';
import { confirmStitchedPhoto } from '@/image_recognition/camera/protocols/confirmStitchedPhoto';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { saveModule } from '@/image_recognition/camera/protocols/saveModule';
import { useCameraNavigationHelper } from '@/image_recognition/camera/protocols/useCameraNavigationHelper';
import { formatFilePhotoPath } from '@/image_recognition/files/photoPaths';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { clearStoreModuleAndPreviewUseCase } from '@/image_recognition/state/capture/cameraResets';
import { MAX_STITCHED_PHOTOS } from '@/image_recognition/state/capture/shelfModules';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { userHasConfirmedTakenPhoto } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useStackNavigation } from '@/services/navigation/useStackNavigation';

/**
 * Saves the confirmed photo and opens the screen that follows in its protocol. When saving fails,
 * the photo is kept and can be confirmed again.
 */
export function usePhotoSubmit() {
  const navigation = useStackNavigation();
  const { performGoBack } = useCameraNavigationHelper();
  const { mode, photoPath } = useCameraPreviewParams();
  const cameraPreview = useCameraPreviewStore.use.cameraPreview();

  const leave = () => {
    void onNextTick(clearStoreModuleAndPreviewUseCase);
    performGoBack();
  };
  const returnToCamera = (acceptedImagePath?: string[]) =>
    navigation.popTo(NavigationRoutes.IMAGE_RECOGNITION_CAMERA, { mode, acceptedImagePath });

  const submitStitchedPhoto = async () => {
    if ((await confirmStitchedPhoto()) < MAX_STITCHED_PHOTOS) returnToCamera();
    else await finishInsufficientDistanceModule({ onFinish: leave });
  };
  const submitOnlyPhoto = async () => {
    const savedPath = await saveModule({
      photoMode: mode,
      photoUri: photoPath[0],
      onSave: leave,
      onKeepTakingPhotos: (path) => returnToCamera([path]),
    });
    if (savedPath && cameraPreview) {
      useModuleStore.getState().addCapturedModule(movePhoto(cameraPreview, savedPath));
    }
  };

  return async (): Promise<void> => {
    userHasConfirmedTakenPhoto.set(true);
    try {
      await (mode === PhotoMode.INSUFFICIENT ? submitStitchedPhoto() : submitOnlyPhoto());
    } catch (error) {
      userHasConfirmedTakenPhoto.set(false);
      auditLog(LoggerModules.IR_CAMERA).error(`Error saving the confirmed photo: ${error}`);
      throw error;
    }
  };
}

function movePhoto(module: CapturedModule, path: string): CapturedModule {
  const [photo, ...others] = module.photos;
  return {
    ...module,
    photos: photo ? [{ ...photo, uri: formatFilePhotoPath(path) }, ...others] : [],
  };
}
