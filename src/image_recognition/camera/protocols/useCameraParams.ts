import { useRoute, type RouteProp } from '@react-navigation/native';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';

type CameraRouteName = typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA;
type CameraRoute = RouteProp<Pick<RouteParams, CameraRouteName>, CameraRouteName>;

/** What the camera was opened with; a new record each time that it is opened again. */
export const useCameraParams = (): CameraRoute['params'] | undefined =>
  useRoute<CameraRoute>().params;
