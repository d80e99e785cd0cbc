import '@/platform/secureRandom';
import 'react-native-gesture-handler';
import '@/i18n/i18n';
import { AppRegistry, type ComponentProvider } from 'react-native';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { App } from '@/app/App';
import { AppRegistryComponent } from '@/app/AppRegistryComponent';
import { ProductsScreenDispatcher } from '@/app/dispatchers/ProductsScreenDispatcher';
import {
  AboutScreenDispatcher,
  AgreementsScreenDispatcher,
  AgreementTaskGroupsScreenDispatcher,
  ImageRecognitionHomeScreenDispatcher,
  ImageRecognitionMyPerformanceDispatcher,
  PerfectStoreWidgetDispatcher,
  PosListingScreenDispatcher,
  PosScreenDispatcher,
  ProductLineRegisterScreenDispatcher,
  SmartTaskGroupsScreenDispatcher,
  StoreHubScreenDispatcher,
  StrategyDetailDispatcher,
  StrategyListDispatcher,
} from '@/app/dispatchers/RootComponentDispatchers';
import { initApp } from '@/app/startup/initApp';
import { initBackgroundFetch } from '@/app/startup/initBackgroundFetch';
import { initCrashLytics } from '@/app/startup/initCrashLytics';
import { runStartStep } from '@/app/startup/runStartStep';
import { isIOS } from '@/platform/os';
import { settings } from '@/platform/settings';
import { sendApiMessage } from '@/services/sync/sendApiMessage';
import { ServiceRegistry } from '@/services/sync/ServiceRegistry';

ServiceRegistry.addSyncModule(sendApiMessage);
if (isIOS()) runStartStep(initCrashLytics);
enableFreeze(true);
enableScreens();

/** Functions, so that a component's code is loaded when the host first opens it. */
const rootComponents: [string, ComponentProvider][] = [
  [settings.mainApplicationName, () => App],
  [AppRegistryComponent.ABOUT_SCREEN, () => AboutScreenDispatcher],
  [AppRegistryComponent.STORE_HUB_SCREEN, () => StoreHubScreenDispatcher],
  [AppRegistryComponent.PERFECT_STORE_WIDGET, () => PerfectStoreWidgetDispatcher],
  [AppRegistryComponent.POINT_OF_SALE_HOME_SCREEN, () => PosScreenDispatcher],
  [AppRegistryComponent.POS_LISTING_SCREEN, () => PosListingScreenDispatcher],
  [AppRegistryComponent.STRATEGY_LIST_SCREEN, () => StrategyListDispatcher],
  [AppRegistryComponent.STRATEGY_DETAIL_SCREEN, () => StrategyDetailDispatcher],
  [AppRegistryComponent.AGREEMENTS_SCREEN, () => AgreementsScreenDispatcher],
  [AppRegistryComponent.IMAGE_RECOGNITION_HOME_SCREEN, () => ImageRecognitionHomeScreenDispatcher],
  [
    AppRegistryComponent.IMAGE_RECOGNITION_MY_PERFORMANCE,
    () => ImageRecognitionMyPerformanceDispatcher,
  ],
  [AppRegistryComponent.AGREEMENT_TASK_GROUPS_SCREEN, () => AgreementTaskGroupsScreenDispatcher],
  [AppRegistryComponent.SMART_TASK_GROUPS_SCREEN, () => SmartTaskGroupsScreenDispatcher],
  [AppRegistryComponent.PRODUCTS_SCREEN, () => ProductsScreenDispatcher],
  [AppRegistryComponent.PRODUCT_LINE_REGISTER_SCREEN, () => ProductLineRegisterScreenDispatcher],
];
rootComponents.forEach(([name, provide]) => AppRegistry.registerComponent(name, provide));

runStartStep(initApp);
runStartStep(initBackgroundFetch);
