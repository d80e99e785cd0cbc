import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.IMAGE_RECOGNITION_ONBOARDING]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_HOME]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_CAMERA]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION_ERROR]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_NATIVE_CONFIGS_ERROR]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_SPLASH_SCREEN]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_WARNING_SCREEN]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_FAQ]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_RESULT_LOADING_SCREEN]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_SCREEN]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_DETAILS_SCREEN]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_RESULT_FINISH_SCREEN]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_MODULE_VIEW]: object | undefined;
  }
}

const screens: FeatureScreen[] = [
  { route: NavigationRoutes.IMAGE_RECOGNITION_ONBOARDING, getComponent: () => PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_HOME, getComponent: () => PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_CAMERA, getComponent: () => PlaceholderScreen },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION_ERROR,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_NATIVE_CONFIGS_ERROR,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_SPLASH_SCREEN,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_WARNING_SCREEN,
    getComponent: () => PlaceholderScreen,
    startsWithoutParams: true,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_FAQ,
    getComponent: () => PlaceholderScreen,
    title: Resources.RI_HEADER_GO_BACK_FAQ,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LOADING_SCREEN,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_SCREEN,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_DETAILS_SCREEN,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_FINISH_SCREEN,
    getComponent: () => PlaceholderScreen,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MODULE_VIEW,
    getComponent: () => PlaceholderScreen,
    startsWithoutParams: true,
  },
];

export function ImageRecognitionNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
