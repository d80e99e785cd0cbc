import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';

type StoreHubRoute = typeof NavigationRoutes.STORE_HUB | typeof NavigationRoutes.STORE_HUB_FILTER;

/** The filter that the current screen of the Store Hub was opened with. */
export const useStoreHubParams = () => useRouteParams<StoreHubRoute>() ?? {};
