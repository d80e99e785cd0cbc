import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

/** What the shop's home was opened with. */
export const usePosHomeParams = () =>
  useRouteParams<typeof NavigationRoutes.POINT_OF_SALE_SCREEN_HOME>();
