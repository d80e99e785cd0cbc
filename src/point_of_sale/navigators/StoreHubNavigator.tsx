import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.STORE_HUB,
    component: PlaceholderScreen,
    title: Resources.STORE_HUB_HEADER_TITLE,
  },
  {
    route: NavigationRoutes.STORE_HUB_FILTER,
    component: PlaceholderScreen,
    title: Resources.POS_LIST_FILTER_LABEL,
  },
];

export function StoreHubNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
