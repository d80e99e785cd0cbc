import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { AgreementsNavigator } from '@/agreements/AgreementsNavigator';
import { TasksNavigator } from '@/agreements/TasksNavigator';
import { PerfectStoreNavigator } from '@/perfect_store/PerfectStoreNavigator';
import { ImageRecognitionMyPerformanceNavigator } from '@/image_recognition/screens/ImageRecognitionMyPerformanceNavigator';
import { ImageRecognitionNavigator } from '@/image_recognition/screens/ImageRecognitionNavigator';
import { PointOfSaleListingNavigator } from '@/point_of_sale/navigators/PointOfSaleListingNavigator';
import { PointOfSaleNavigator } from '@/point_of_sale/navigators/PointOfSaleNavigator';
import { StoreHubNavigator } from '@/point_of_sale/navigators/StoreHubNavigator';
import { AboutScreen } from '@/point_of_sale/AboutScreen';
import { ProductLineRegisterScreen } from '@/product_line_register/ProductLineRegisterScreen';
import { SelloutNavigator } from '@/sellout/SelloutNavigator';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { NavigationRoutes, type NavigationRoute } from '@/services/navigation/NavigationRoutes';
import type { Opening } from '@/services/navigation/Opening';
import { getHeaderOptions } from '@/ui/navigation/getHeaderOptions';

export interface HomeNavigatorProps extends Opening {
  /** The feature to open; without it `initialRoute` says which. */
  navigator?: NavigationRoute;
}

const Stack = createNativeStackNavigator<ParamListBase>();

interface Feature {
  route: NavigationRoute;
  content: ComponentType<Opening>;
  /** A screen of its own, without a stack that would give it a way out. */
  isSingleScreen?: boolean;
}

const features: Feature[] = [
  { route: NavigationRoutes.PERFECT_STORE_NAVIGATOR, content: PerfectStoreNavigator },
  { route: NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR, content: PointOfSaleNavigator },
  { route: NavigationRoutes.POINT_OF_SALE_LISTING_NAVIGATOR, content: PointOfSaleListingNavigator },
  { route: NavigationRoutes.ABOUT, content: AboutScreen, isSingleScreen: true },
  {
    route: NavigationRoutes.PRODUCT_LINE_REGISTER_SCREEN,
    content: ProductLineRegisterScreen,
    isSingleScreen: true,
  },
  { route: NavigationRoutes.STORE_HUB_NAVIGATOR, content: StoreHubNavigator },
  { route: NavigationRoutes.AGREEMENTS_NAVIGATOR, content: AgreementsNavigator },
  { route: NavigationRoutes.IMAGE_RECOGNITION_NAVIGATOR, content: ImageRecognitionNavigator },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_NAVIGATOR,
    content: ImageRecognitionMyPerformanceNavigator,
  },
  { route: NavigationRoutes.SELLOUT_NAVIGATOR, content: SelloutNavigator },
  { route: NavigationRoutes.TASKS_NAVIGATOR, content: TasksNavigator },
];

/** Holds every feature, so that one feature's screen can open another by its route's name. */
export function HomeNavigator({ navigator, ...opening }: HomeNavigatorProps) {
  const asked = navigator ?? opening.initialRoute;
  // Without a name the first one opens; on a name that it doesn't have, a stack fails.
  const knownRoute = features.find(({ route }) => route === asked)?.route;

  return (
    <Stack.Navigator initialRouteName={knownRoute} screenOptions={{ headerShown: false }}>
      {features.map(({ route, content: Content, isSingleScreen }) =>
        isSingleScreen ? (
          <Stack.Screen
            key={route}
            name={route}
            component={Content}
            options={({ navigation }) => getHeaderOptions('', () => goBackOrLeave(navigation))}
          />
        ) : (
          <Stack.Screen key={route} name={route}>
            {(screen) => <Content {...screen} {...opening} />}
          </Stack.Screen>
        ),
      )}
    </Stack.Navigator>
  );
}
