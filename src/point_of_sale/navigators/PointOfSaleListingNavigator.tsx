import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.POINT_OF_SALE_LISTING_HOME,
    component: PlaceholderScreen,
    title: Resources.POS_DETAILS,
  },
  {
    route: NavigationRoutes.POINT_OF_SALE_LISTING_FILTER,
    component: PlaceholderScreen,
    title: Resources.POS_LIST_FILTER_LABEL,
  },
];

export function PointOfSaleListingNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
