import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { useRouteParams } from '@/services/navigation/useRouteParams';

type CameraRoute = typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA;

/** What the camera was opened with; a new record each time that it is opened again. */
export const useCameraParams = (): RouteParams[CameraRoute] | undefined =>
  useRouteParams<CameraRoute>();
