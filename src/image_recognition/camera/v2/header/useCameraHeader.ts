import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraExit } from '@/image_recognition/camera/protocols/useCameraExit';
import type { CloseCameraType } from '@/image_recognition/camera/v2/header/CloseCameraType';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';

const log = auditLog(LoggerModules.IR_CAMERA);

/** The ways out of the second-generation camera. */
export function useCameraHeader() {
  const { orientation } = useDeviceOrientation();
  const { close, question } = useCameraExit();

  return {
    orientation,
    discardPhotoModalConfig: question,
    async onClose(type: CloseCameraType): Promise<void> {
      log.info(`User close camera with type: ${type} and protocol: ${currentPhotoMode.get()}`);
      await close();
    },
    onInfo: () => log.info('User opened camera info'),
  };
}
