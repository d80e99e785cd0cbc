import { useLayoutEffect } from 'react';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { keepCurrentFreezerModule } from '@/image_recognition/state/signals/sessionSignals';

/**
 * The camera opens in the protocol that it is asked for: a module that is photographed again keeps
 * its own, whatever was photographed last. A chest freezer that was photographed before is over.
 */
export function useOpenedProtocol(): void {
  const params = useCameraParams();
  // The way back from the preview finds the camera still open.
  useLayoutEffect(() => keepCurrentFreezerModule.set(false), []);
  // Before the parts of the screen start what belongs to a protocol.
  useLayoutEffect(() => {
    if (params?.mode) currentPhotoMode.set(params.mode);
  }, [params]);
}
