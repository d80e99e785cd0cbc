import { useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { hasTakenPhoto } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { useSignal } from '@/services/useSignal';

type CameraRoute = RouteProp<
  Pick<RouteParams, typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA>,
  typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA
>;

const setHasTakenPhoto = (hasTaken: boolean) => setSignalAsync(hasTakenPhoto, hasTaken);

/** For the camera: a chest-freezer photo was confirmed, and the camera has opened again. */
export function useHasTakenPhoto() {
  const { acceptedImagePath } = useRoute<CameraRoute>().params ?? {};
  useEffect(() => {
    if (acceptedImagePath?.length) setHasTakenPhoto(true);
  }, [acceptedImagePath]);

  return { hasTakenPhoto: useSignal(hasTakenPhoto), setHasTakenPhoto };
}
