import { useEffect } from 'react';
import { useCameraParams } from '@/image_recognition/camera/protocols/useCameraParams';
import { hasTakenPhoto } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { useSignal } from '@/services/useSignal';

const setHasTakenPhoto = (hasTaken: boolean) => setSignalAsync(hasTakenPhoto, hasTaken);

/** Whether the camera has opened again after a chest-freezer photo was confirmed. */
export function useHasTakenPhoto() {
  const { acceptedImagePath } = useCameraParams() ?? {};
  useEffect(() => {
    if (acceptedImagePath?.length) setHasTakenPhoto(true);
  }, [acceptedImagePath]);

  return { hasTakenPhoto: useSignal(hasTakenPhoto), setHasTakenPhoto };
}
