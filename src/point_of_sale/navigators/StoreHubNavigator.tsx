import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.STORE_HUB]: object | undefined;
    [NavigationRoutes.STORE_HUB_FILTER]: object | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.STORE_HUB,
    getComponent: () => PlaceholderScreen,
    title: Resources.STORE_HUB_HEADER_TITLE,
  },
  {
    route: NavigationRoutes.STORE_HUB_FILTER,
    getComponent: () => PlaceholderScreen,
    title: Resources.POS_LIST_FILTER_LABEL,
  },
];

export function StoreHubNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
