import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

/** The photo that waits for the promoter's answer, and its capture protocol. */
export const useCameraPreviewParams = () =>
  useRouteParams<typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW>();
