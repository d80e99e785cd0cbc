import { createDispatcher } from '@/app/dispatchers/createDispatcher';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

export const ProductsScreenDispatcher = createDispatcher({
  initialRoute: NavigationRoutes.SELLOUT_NAVIGATOR,
  initialStackScreen: NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN,
});
