import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { useRouteParams } from '@/services/navigation/useRouteParams';

type CameraRoute = typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA;

/** The parameters with which the camera was opened; each opening brings a new object. */
export const useCameraParams = (): RouteParams[CameraRoute] | undefined =>
  useRouteParams<CameraRoute>();
