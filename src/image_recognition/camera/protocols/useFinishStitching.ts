import { useCallback } from 'react';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { useCameraNavigationHelper } from '@/image_recognition/camera/protocols/useCameraNavigationHelper';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { showErrorToast } from '@/ui/toasts/toasts';

const log = auditLog(LoggerModules.IR_CAMERA);

/** Stores the stitched module as it is and goes on to photo validation; false when that failed. */
export function useFinishStitching(): () => Promise<boolean> {
  const { performGoBack } = useCameraNavigationHelper();
  return useCallback(async (): Promise<boolean> => {
    try {
      await finishInsufficientDistanceModule({ onFinish: performGoBack });
      return true;
    } catch (error) {
      log.error(`Error storing stitched module: ${stringifyForLog(error)}`);
      showErrorToast({});
      return false;
    }
  }, [performGoBack]);
}
