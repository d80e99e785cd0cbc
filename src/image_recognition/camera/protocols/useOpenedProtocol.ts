import { useLayoutEffect } from 'react';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { keepCurrentFreezerModule } from '@/image_recognition/state/signals/sessionSignals';

/**
 * Sets the protocol with which the camera was opened. A chest freezer from an earlier visit is not
 * continued.
 */
export function useOpenedProtocol(): void {
  const params = useCameraParams();
  // Runs only when the camera is newly opened, not on the way back from the preview.
  useLayoutEffect(() => keepCurrentFreezerModule.set(false), []);
  // A layout effect runs before the other parts of the screen start what depends on the protocol.
  useLayoutEffect(() => {
    if (params?.mode) currentPhotoMode.set(params.mode);
  }, [params]);
}
