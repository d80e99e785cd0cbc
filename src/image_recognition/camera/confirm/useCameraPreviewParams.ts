import { useRoute, type RouteProp } from '@react-navigation/native';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';

type PreviewRouteName = typeof NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW;
type PreviewRoute = RouteProp<Pick<RouteParams, PreviewRouteName>, PreviewRouteName>;

/** The photo that waits for the promoter's answer, and its capture protocol. */
export const useCameraPreviewParams = (): PreviewRoute['params'] => useRoute<PreviewRoute>().params;
