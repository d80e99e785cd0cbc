import { useEffect } from 'react';
import { resetActiveCameraDevice } from '@/image_recognition/camera/device/resetActiveCameraDevice';
import { trackAndPersistUltraWideCheck } from '@/image_recognition/camera/device/trackAndPersistUltraWideCheck';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { saveActiveCameraDevice } from '@/image_recognition/state/capture/cameraSetters';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { canUseUltraWideCamera } from '@/image_recognition/state/rules/cameraRules';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { camera } from '@/platform/camera/camera';

const log = auditLog(LoggerModules.IR_CAMERA);

/** Chooses the lens with which the second-generation camera opens. */
export function useAvailableCameraDeviceV2(): void {
  const canUseUltraWide = canUseUltraWideCamera();

  useEffect(() => {
    let isOpen = true;
    const choose = async () => {
      try {
        await camera.loadDevices();
        if (isOpen) initialize();
      } catch (error) {
        log.error(`Error while selecting camera device: ${stringifyForLog(error)}`);
        // Saves null if no device was chosen before: an undefined device lets the screen go on
        // loading.
        if (isOpen) saveActiveCameraDevice(useCameraStore.getState().activeCameraDevice);
      }
    };
    void choose();
    return () => {
      isOpen = false;
    };
  }, [canUseUltraWide]);
}

function initialize(): void {
  // Stitched photos must show the shelf at the same size, so they start with the default zoom.
  const isStitching = currentPhotoMode.get() === PhotoMode.INSUFFICIENT;
  const { currentDevice, isUltraWideSupported, zoomFactor } = resetActiveCameraDevice(isStitching);
  void trackAndPersistUltraWideCheck(isUltraWideSupported);
  if (!currentDevice) {
    log('No suitable camera device found');
    return;
  }
  const { physicalDevices, isMultiCam, minZoom, neutralZoom, maxZoom } = currentDevice;
  const zoom = { minZoom, neutralZoom, maxZoom, zoomFactor };
  log(`Initialized camera device: ${stringifyForLog({ physicalDevices, isMultiCam, zoom })}`);
}
