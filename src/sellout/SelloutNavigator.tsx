import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.SELLOUT_INDICATORS_SCREEN]: object | undefined;
    [NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN]: object | undefined;
    [NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN]: object | undefined;
  }
}

const screens: FeatureScreen[] = [
  { route: NavigationRoutes.SELLOUT_INDICATORS_SCREEN, getComponent: () => PlaceholderScreen },
  { route: NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN, getComponent: () => PlaceholderScreen },
  { route: NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN, getComponent: () => PlaceholderScreen },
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
