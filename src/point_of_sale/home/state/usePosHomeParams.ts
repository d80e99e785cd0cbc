import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

/** The route parameters of the open shop's home. */
export const usePosHomeParams = () =>
  useRouteParams<typeof NavigationRoutes.POINT_OF_SALE_SCREEN_HOME>();
