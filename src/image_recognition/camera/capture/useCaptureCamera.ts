import { useCallback } from 'react';
import { useCameraDevice } from '@/image_recognition/camera/device/useCameraDevice';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import type { TakenPhoto } from '@/platform/camera/CameraSource';

const log = auditLog(LoggerModules.IR_CAMERA);

/** The second-generation camera and its shutter. */
export function useCaptureCamera() {
  const ref = useCameraStore.use.cameraRef();
  const { device, format, isLoading } = useCameraDevice();

  const takePhoto = useCallback(async (): Promise<TakenPhoto | undefined> => {
    const camera = ref?.current;
    if (!camera) {
      log.error('Camera reference is null when trying to take photo');
      return undefined;
    }
    try {
      if (useDeviceStore.getState().isVirtualDevice) return await camera.takeSnapshot();
      const hasFlash = useCameraStore.getState().isFlashOn && device?.hasFlash;
      return await camera.takePhoto({ flash: hasFlash ? 'on' : 'off' });
    } catch (error) {
      log.error(`Error on taking photo: ${stringifyForLog(error)}`);
      return undefined;
    }
  }, [device, ref]);

  return { ref, device, format, isLoading, takePhoto };
}
