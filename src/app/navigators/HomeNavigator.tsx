import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AgreementsNavigator } from '@/agreements/AgreementsNavigator';
import { TasksNavigator } from '@/agreements/TasksNavigator';
import { PerfectStoreNavigator } from '@/perfect_store/PerfectStoreNavigator';
import { ImageRecognitionMyPerformanceNavigator } from '@/image_recognition/screens/ImageRecognitionMyPerformanceNavigator';
import { ImageRecognitionNavigator } from '@/image_recognition/screens/ImageRecognitionNavigator';
import { AboutScreen } from '@/point_of_sale/about/AboutScreen';
import { PointOfSaleListingNavigator } from '@/point_of_sale/navigators/PointOfSaleListingNavigator';
import { PointOfSaleNavigator } from '@/point_of_sale/navigators/PointOfSaleNavigator';
import { StoreHubNavigator } from '@/point_of_sale/navigators/StoreHubNavigator';
import { ProductLineRegisterScreen } from '@/product_line_register/ProductLineRegisterScreen';
import { SelloutNavigator } from '@/sellout/SelloutNavigator';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { NavigationRoutes, type NavigationRoute } from '@/services/navigation/NavigationRoutes';
import type { Opening } from '@/services/navigation/Opening';
import type { RouteParams, ScreenWithin } from '@/services/navigation/RouteParams';
import { getHeaderOptions } from '@/ui/navigation/getHeaderOptions';

export interface HomeNavigatorProps extends Opening {
  /** The feature to open; without it `initialRoute` says which. */
  navigator?: NavigationRoute;
}

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.PERFECT_STORE_NAVIGATOR]: ScreenWithin<
      | typeof NavigationRoutes.PERFECT_STORE_STRATEGY_LIST
      | typeof NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL
    >;
    [NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR]: ScreenWithin<
      | typeof NavigationRoutes.POINT_OF_SALE_SCREEN_HOME
      | typeof NavigationRoutes.LAST_VISIT_INFORMATION
    >;
    [NavigationRoutes.POINT_OF_SALE_LISTING_NAVIGATOR]:
      ScreenWithin<typeof NavigationRoutes.POINT_OF_SALE_LISTING_HOME> | undefined;
    [NavigationRoutes.ABOUT]: undefined;
    [NavigationRoutes.PRODUCT_LINE_REGISTER_SCREEN]: undefined;
    [NavigationRoutes.STORE_HUB_NAVIGATOR]: undefined;
    [NavigationRoutes.AGREEMENTS_NAVIGATOR]: undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR]: undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_NAVIGATOR]: undefined;
    [NavigationRoutes.SELLOUT_NAVIGATOR]:
      | ScreenWithin<
          | typeof NavigationRoutes.SELLOUT_INDICATORS_SCREEN
          | typeof NavigationRoutes.SELLOUT_PRODUCTS_TABLE_SCREEN
        >
      | undefined;
    [NavigationRoutes.TASKS_NAVIGATOR]: undefined;
  }
}

const Stack = createNativeStackNavigator<Pick<RouteParams, keyof RouteParams>>();

interface Feature {
  route: keyof RouteParams;
  /** A function, so that a feature's code is loaded when it first opens. */
  getContent: () => ComponentType<Opening>;
  /** The feature is a single screen. It has no stack, so its header comes from here. */
  isSingleScreen?: boolean;
}

const features: Feature[] = [
  { route: NavigationRoutes.PERFECT_STORE_NAVIGATOR, getContent: () => PerfectStoreNavigator },
  {
    route: NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR,
    getContent: () => PointOfSaleNavigator,
  },
  {
    route: NavigationRoutes.POINT_OF_SALE_LISTING_NAVIGATOR,
    getContent: () => PointOfSaleListingNavigator,
  },
  { route: NavigationRoutes.ABOUT, getContent: () => AboutScreen, isSingleScreen: true },
  {
    route: NavigationRoutes.PRODUCT_LINE_REGISTER_SCREEN,
    getContent: () => ProductLineRegisterScreen,
    isSingleScreen: true,
  },
  { route: NavigationRoutes.STORE_HUB_NAVIGATOR, getContent: () => StoreHubNavigator },
  { route: NavigationRoutes.AGREEMENTS_NAVIGATOR, getContent: () => AgreementsNavigator },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR,
    getContent: () => ImageRecognitionNavigator,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_NAVIGATOR,
    getContent: () => ImageRecognitionMyPerformanceNavigator,
  },
  { route: NavigationRoutes.SELLOUT_NAVIGATOR, getContent: () => SelloutNavigator },
  { route: NavigationRoutes.TASKS_NAVIGATOR, getContent: () => TasksNavigator },
];

/** Holds every feature, so that one feature's screen can open another by its route's name. */
export function HomeNavigator({ navigator, ...opening }: HomeNavigatorProps) {
  const asked = navigator ?? opening.initialRoute;
  // A stack opens its first screen when it gets no name, but fails on a name that it doesn't know.
  const knownRoute = features.find(({ route }) => route === asked)?.route;

  return (
    <Stack.Navigator initialRouteName={knownRoute} screenOptions={{ headerShown: false }}>
      {features.map(({ route, getContent, isSingleScreen }) =>
        isSingleScreen ? (
          <Stack.Screen
            key={route}
            name={route}
            getComponent={getContent}
            options={({ navigation }) => getHeaderOptions('', () => goBackOrLeave(navigation))}
          />
        ) : (
          <Stack.Screen key={route} name={route}>
            {(screen) => {
              const Content = getContent();
              return <Content {...screen} {...opening} />;
            }}
          </Stack.Screen>
        ),
      )}
    </Stack.Navigator>
  );
}
