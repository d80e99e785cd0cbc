import { useCallback } from 'react';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { useCameraNavigationHelper } from '@/image_recognition/camera/protocols/useCameraNavigationHelper';

/** Finishes the stitched module with the photos taken so far and opens photo validation. */
export function useFinishStitching(): () => void {
  const { performGoBack } = useCameraNavigationHelper();
  return useCallback(
    () => void finishInsufficientDistanceModule({ onFinish: performGoBack }),
    [performGoBack],
  );
}
