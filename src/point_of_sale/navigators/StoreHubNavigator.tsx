import { Resources } from '@/i18n/Resources';
import { StoreHubFilterScreen } from '@/point_of_sale/storeHub/filter/StoreHubFilterScreen';
import { StoreHubBackButton } from '@/point_of_sale/storeHub/StoreHubBackButton';
import { StoreHubHomeScreen } from '@/point_of_sale/storeHub/StoreHubHomeScreen';
import type { StoreHubParams } from '@/point_of_sale/storeHub/StoreHubParams';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.STORE_HUB]: StoreHubParams | undefined;
    [NavigationRoutes.STORE_HUB_FILTER]: StoreHubParams | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.STORE_HUB,
    getComponent: () => StoreHubHomeScreen,
    title: Resources.STORE_HUB_HEADER_TITLE,
    options: { headerLeft: () => <StoreHubBackButton /> },
  },
  {
    route: NavigationRoutes.STORE_HUB_FILTER,
    getComponent: () => StoreHubFilterScreen,
    title: Resources.POS_LIST_FILTER_LABEL,
  },
];

export function StoreHubNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
