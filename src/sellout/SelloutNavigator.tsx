import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  { route: NavigationRoutes.SELLOUT_INDICATORS_SCREEN, component: PlaceholderScreen },
  { route: NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN, component: PlaceholderScreen },
  { route: NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN, component: PlaceholderScreen },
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
