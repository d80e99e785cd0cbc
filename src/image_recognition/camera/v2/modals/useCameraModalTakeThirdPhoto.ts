import { useIsFocused } from '@react-navigation/native';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { useCurrentModule } from '@/image_recognition/camera/protocols/useCurrentModule';
import { useCameraNavigationHelper } from '@/image_recognition/camera/v2/useCameraNavigationHelper';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import {
  confirmThirdPhotoUseCase,
  refuseThirdPhotoUseCase,
} from '@/image_recognition/state/capture/captureDialogs';
import { hasClosedThirdPhotoDialog } from '@/image_recognition/state/signals/sessionSignals';
import { useSignal } from '@/services/useSignal';
import { showErrorToast } from '@/ui/toasts/toasts';

const log = auditLog(LoggerModules.IR_CAMERA);

/** Asks for a third photo after the second one of a stitched module. */
export function useCameraModalTakeThirdPhoto() {
  const isFocused = useIsFocused();
  const { currentModule } = useCurrentModule();
  const hasAnswered = useSignal(hasClosedThirdPhotoDialog);
  const { performGoBack } = useCameraNavigationHelper();

  const handleCancel = async (): Promise<void> => {
    refuseThirdPhotoUseCase();
    try {
      await finishInsufficientDistanceModule({ onFinish: performGoBack });
    } catch (error) {
      // The question stays, and with it another try.
      log.error(`Error storing stitched module: ${stringifyForLog(error)}`);
      showErrorToast({});
    }
  };

  return {
    // The module has its second photo before its preview has made way for the camera.
    isVisible: isFocused && (currentModule?.photos.length ?? 0) > 1 && !hasAnswered,
    handleConfirm: confirmThirdPhotoUseCase,
    handleCancel,
  };
}
