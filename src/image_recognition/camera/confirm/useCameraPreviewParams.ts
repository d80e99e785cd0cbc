import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

/** The route's parameters: the photo to confirm and its capture protocol. */
export const useCameraPreviewParams = () =>
  useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW>();
