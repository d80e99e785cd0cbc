import { useLayoutEffect } from 'react';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';

/**
 * The camera opens in the protocol that it is asked for: a module that is photographed again keeps
 * its own, whatever was photographed last.
 */
export function useOpenedProtocol(): void {
  const params = useCameraParams();
  // Before the parts of the screen start what belongs to a protocol.
  useLayoutEffect(() => {
    if (params?.mode) currentPhotoMode.set(params.mode);
  }, [params]);
}
