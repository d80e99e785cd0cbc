import { useIsFocused } from '@react-navigation/native';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { useFreezerCameraDialog } from '@/image_recognition/camera/protocols/useFreezerCameraDialog';
import { useHasTakenPhoto } from '@/image_recognition/camera/protocols/useHasTakenPhoto';
import { useCameraNavigationHelper } from '@/image_recognition/camera/v2/useCameraNavigationHelper';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';

/** Asks after each chest-freezer photo whether the next one belongs to the same freezer. */
export function useCameraModalKeepTakingPhoto() {
  const isFocused = useIsFocused();
  const params = useCameraParams();
  const { protocol } = useCameraProtocol();
  const { hasTakenPhoto, setHasTakenPhoto } = useHasTakenPhoto();
  const { isVisible: isDialogVisible, hide, setKeepCurrentModule } = useFreezerCameraDialog();
  const { performGoBack } = useCameraNavigationHelper();

  const answer = (isSameFreezer: boolean): void => {
    setKeepCurrentModule(isSameFreezer);
    hide();
    setHasTakenPhoto(false);
  };

  const handleStopTakingPhoto = (): void => {
    answer(false);
    if (cameraPhotoModules.get().at(-1)?.protocol !== PhotoMode.HORIZONTAL) return;
    const photoPath = params?.acceptedImagePath?.at(0) ?? '';
    void onNextTick(() => performGoBack({ photoPath }));
  };

  return {
    isVisible: isFocused && protocol === PhotoMode.HORIZONTAL && (hasTakenPhoto || isDialogVisible),
    handleKeepTakingPhoto: () => answer(true),
    handleStopTakingPhoto,
  };
}
