import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.POINT_OF_SALE_SCREEN_HOME,
    component: PlaceholderScreen,
    title: Resources.POS_DETAILS,
  },
  { route: NavigationRoutes.LAST_VISIT_INFORMATION, component: PlaceholderScreen },
];

export function PointOfSaleNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
