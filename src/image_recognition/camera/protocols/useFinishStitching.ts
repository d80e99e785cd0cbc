import { useCallback } from 'react';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { useCameraNavigationHelper } from '@/image_recognition/camera/protocols/useCameraNavigationHelper';

/** Closes the stitched module as it is and goes on to photo validation. */
export function useFinishStitching(): () => void {
  const { performGoBack } = useCameraNavigationHelper();
  return useCallback(
    () => void finishInsufficientDistanceModule({ onFinish: performGoBack }),
    [performGoBack],
  );
}
