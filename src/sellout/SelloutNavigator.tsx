import type { SelloutInfo } from '@/point_of_sale/selloutWidget/SelloutInfo';
import type { SelloutId } from '@/sellout/api/selloutRecords';
import { ProductDetailScreen } from '@/sellout/screens/ProductDetailScreen';
import { ProductsTableScreen } from '@/sellout/screens/ProductsTableScreen';
import { SelloutIndicatorScreen } from '@/sellout/screens/SelloutIndicatorScreen';
import type { ProductDetailParams } from '@/sellout/useOpenProductDetail';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.SELLOUT_INDICATORS_SCREEN]: SelloutInfo | undefined;
    /** Without `posId`, the screen shows the shop where the user is checked in. */
    [NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN]: { posId?: SelloutId } | undefined;
    [NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN]: ProductDetailParams;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.SELLOUT_INDICATORS_SCREEN,
    getComponent: () => SelloutIndicatorScreen,
  },
  {
    route: NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN,
    getComponent: () => ProductsTableScreen,
  },
  {
    route: NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN,
    getComponent: () => ProductDetailScreen,
  },
];

export function SelloutNavigator({ initialStackScreen, initialParams }: Opening) {
  return (
    <FeatureStack
      screens={screens}
      initialRoute={initialStackScreen}
      initialParams={initialParams}
    />
  );
}
