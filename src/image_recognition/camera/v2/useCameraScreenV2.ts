import { useEffect, useLayoutEffect, useRef } from 'react';
import { useOrientation } from '@/image_recognition/camera/device/useOrientation';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { useCameraPermission } from '@/image_recognition/camera/v2/useCameraPermission';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { RI_ORIENTATION_LABEL } from '@/image_recognition/state/analytics/RI_ORIENTATION_LABEL';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { initializeCameraRef } from '@/image_recognition/state/capture/cameraSetters';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import type { CameraHandle } from '@/platform/CameraSource';

/** What starts with the second-generation camera. */
export function useCameraScreenV2() {
  const params = useCameraParams();
  const cameraRef = useRef<CameraHandle>(null);
  const permission = useCameraPermission();
  useOrientation();

  // A module that is photographed again keeps its protocol, whatever was photographed last. Saved
  // before the parts of the screen start what belongs to a protocol.
  useLayoutEffect(() => {
    if (params?.mode) currentPhotoMode.set(params.mode);
  }, [params]);

  useEffect(() => {
    initializeCameraRef(cameraRef);
    trackIREvent({
      eventName: MixPanelEvents.OPEN_CAMERA,
      properties: { RI_Orientation: RI_ORIENTATION_LABEL[currentPhotoMode.get()] },
    });
  }, []);

  return { cameraRef, permission };
}
