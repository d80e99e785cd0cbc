import { useRoute, type RouteProp } from '@react-navigation/native';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';

type PosHomeRoute = RouteProp<
  Pick<RouteParams, typeof NavigationRoutes.POINT_OF_SALE_SCREEN_HOME>,
  typeof NavigationRoutes.POINT_OF_SALE_SCREEN_HOME
>;

/** What the shop's home was opened with. */
export const usePosHomeParams = () => useRoute<PosHomeRoute>().params;
