import { useIsFocused } from '@react-navigation/native';
import { useCurrentModule } from '@/image_recognition/camera/protocols/useCurrentModule';
import { useFinishStitching } from '@/image_recognition/camera/protocols/useFinishStitching';
import {
  confirmThirdPhotoUseCase,
  refuseThirdPhotoUseCase,
} from '@/image_recognition/state/capture/captureDialogs';
import { hasClosedThirdPhotoDialog } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';

/** Asks for a third photo after the second one of a stitched module. */
export function useCameraModalTakeThirdPhoto() {
  const isFocused = useIsFocused();
  const { currentModule } = useCurrentModule();
  const hasAnswered = useSignal(hasClosedThirdPhotoDialog);
  const finish = useFinishStitching();

  return {
    // The module has its second photo before its preview has made way for the camera.
    isVisible: isFocused && (currentModule?.photos.length ?? 0) > 1 && !hasAnswered,
    handleConfirm: confirmThirdPhotoUseCase,
    handleCancel(): void {
      refuseThirdPhotoUseCase();
      finish();
    },
  };
}
