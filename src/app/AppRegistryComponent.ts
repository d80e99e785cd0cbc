/** The names by which the host opens root components. */
export const AppRegistryComponent = {
  ABOUT_SCREEN: 'About',
  STORE_HUB_SCREEN: 'StoreHub',
  STRATEGY_LIST_SCREEN: 'StrategyListScreen',
  STRATEGY_DETAIL_SCREEN: 'StrategyDetailScreen',
  PERFECT_STORE_WIDGET: 'PerfectStoreWidget',
  POINT_OF_SALE_HOME_SCREEN: 'PointOfSaleHomeScreen',
  POS_LISTING_SCREEN: 'PosListingScreen',
  AGREEMENTS_SCREEN: 'AgreementsScreen',
  IMAGE_RECOGNITION_HOME_SCREEN: 'ImageRecognitionHomeScreen',
  IMAGE_RECOGNITION_MY_PERFORMANCE: 'ImageRecognitionMyPerformanceScreen',
  SELLOUT_INDICATORS_SCREEN: 'SelloutIndicatorsScreen',
  AGREEMENT_TASK_GROUPS_SCREEN: 'AgreementTaskGroupsScreen',
  SMART_TASK_GROUPS_SCREEN: 'SmartTaskGroupsScreen',
  PRODUCTS_SCREEN: 'ProductsScreen',
  PRODUCT_LINE_REGISTER_SCREEN: 'ProductLineRegisterScreen',
} as const;
