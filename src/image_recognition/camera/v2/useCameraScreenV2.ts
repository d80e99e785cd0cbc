import { useEffect, useRef } from 'react';
import { useOrientation } from '@/image_recognition/camera/device/useOrientation';
import { useOpenedProtocol } from '@/image_recognition/camera/protocols/useOpenedProtocol';
import { useCameraPermission } from '@/image_recognition/camera/device/useCameraPermission';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { RI_ORIENTATION_LABEL } from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { initializeCameraRef } from '@/image_recognition/state/capture/cameraSetters';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import type { CameraHandle } from '@/platform/camera/CameraSource';

/** Starts what the second-generation camera needs for as long as it is open. */
export function useCameraScreenV2() {
  const cameraRef = useRef<CameraHandle>(null);
  const permission = useCameraPermission();
  useOrientation();
  useOpenedProtocol();

  useEffect(() => {
    initializeCameraRef(cameraRef);
    trackIREvent({
      eventName: MixPanelEvents.OPEN_CAMERA,
      properties: { RI_Orientation: RI_ORIENTATION_LABEL[currentPhotoMode.get()] },
    });
  }, []);

  return { cameraRef, permission };
}
