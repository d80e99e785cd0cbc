import { useCameraNavigationHelper } from '@/image_recognition/camera/protocols/useCameraNavigationHelper';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { useFreezerCameraDialog } from '@/image_recognition/camera/protocols/useFreezerCameraDialog';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { cameraPhotoModules } from '@/image_recognition/state/signals/sessionSignals';

/** The answers to the question whether the next photo belongs to the same chest freezer. */
export function useFreezerQuestion() {
  const params = useCameraParams();
  const { performGoBack } = useCameraNavigationHelper();
  const { isVisible, hide, setKeepCurrentModule } = useFreezerCameraDialog();

  const answer = (isSameFreezer: boolean): void => {
    setKeepCurrentModule(isSameFreezer);
    hide();
  };

  return {
    isVisible,
    continueFreezer: () => answer(true),
    /** Opens photo validation. */
    finishFreezer(): void {
      answer(false);
      if (cameraPhotoModules.get().at(-1)?.protocol !== PhotoMode.HORIZONTAL) return;
      const photoPath = params?.acceptedImagePath?.at(0) ?? '';
      void onNextTick(() => performGoBack({ photoPath }));
    },
  };
}
