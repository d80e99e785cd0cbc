import { Resources } from '@/i18n/Resources';
import { PointOfSaleListingFilterScreen } from '@/point_of_sale/listing/filter/PointOfSaleListingFilterScreen';
import { PointOfSaleListingHomeScreen } from '@/point_of_sale/listing/home/PointOfSaleListingHomeScreen';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.POINT_OF_SALE_LISTING_HOME]: PosListingFilterParams | undefined;
    [NavigationRoutes.POINT_OF_SALE_LISTING_FILTER]: PosListingFilterParams | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.POINT_OF_SALE_LISTING_HOME,
    getComponent: () => PointOfSaleListingHomeScreen,
    title: Resources.POS_DETAILS,
  },
  {
    route: NavigationRoutes.POINT_OF_SALE_LISTING_FILTER,
    getComponent: () => PointOfSaleListingFilterScreen,
    title: Resources.POS_LIST_FILTER_LABEL,
  },
];

export function PointOfSaleListingNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
