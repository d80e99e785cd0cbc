import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

type PosListingRoute =
  | typeof NavigationRoutes.POINT_OF_SALE_LISTING_HOME
  | typeof NavigationRoutes.POINT_OF_SALE_LISTING_FILTER;

/** The filter that the current screen of the list was opened with. */
export const usePosListingParams = () => useRouteParams<PosListingRoute>();
