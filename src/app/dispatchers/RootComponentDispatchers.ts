import { createDispatcher } from '@/app/dispatchers/createDispatcher';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

export { ImageRecognitionHomeScreenDispatcher } from '@/app/dispatchers/ImageRecognitionHomeScreenDispatcher';
export { PerfectStoreWidgetDispatcher } from '@/app/dispatchers/PerfectStoreWidgetDispatcher';

export const AboutScreenDispatcher = createDispatcher({ initialRoute: NavigationRoutes.ABOUT });

export const StoreHubScreenDispatcher = createDispatcher({
  initialRoute: NavigationRoutes.STORE_HUB_NAVIGATOR,
});

export const PosScreenDispatcher = createDispatcher(
  { initialRoute: NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR },
  ['posId', 'itineraryDateISO8601'],
);

export const PosListingScreenDispatcher = createDispatcher({
  initialRoute: NavigationRoutes.POINT_OF_SALE_LISTING_NAVIGATOR,
});

export const StrategyListDispatcher = createDispatcher(
  { initialRoute: NavigationRoutes.PERFECT_STORE_STRATEGY_LIST },
  ['posId'],
);

export const StrategyDetailDispatcher = createDispatcher(
  { initialRoute: NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL },
  ['posId', 'employeeId', 'strategyId'],
);

export const AgreementsScreenDispatcher = createDispatcher({
  initialRoute: NavigationRoutes.AGREEMENTS_NAVIGATOR,
});

export const ImageRecognitionMyPerformanceDispatcher = createDispatcher({
  navigator: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_NAVIGATOR,
  initialRoute: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE,
});

export const AgreementTaskGroupsScreenDispatcher = createDispatcher(
  {
    initialRoute: NavigationRoutes.TASKS_NAVIGATOR,
    initialStackScreen: NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN,
  },
  ['surveyCategoryId'],
);

export const SmartTaskGroupsScreenDispatcher = createDispatcher(
  {
    initialRoute: NavigationRoutes.TASKS_NAVIGATOR,
    initialStackScreen: NavigationRoutes.SMART_TASKS_SCREEN,
  },
  ['surveyCategoryId', 'items'],
);

export const ProductLineRegisterScreenDispatcher = createDispatcher({
  initialRoute: NavigationRoutes.PRODUCT_LINE_REGISTER_SCREEN,
});
