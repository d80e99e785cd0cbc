import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  { route: NavigationRoutes.IMAGE_RECOGNITION_ONBOARDING, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_HOME, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_CAMERA, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_CAMERA_PREVIEW, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION, component: PlaceholderScreen },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_VALIDATION_ERROR,
    component: PlaceholderScreen,
  },
  { route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_NATIVE_CONFIGS_ERROR, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_SPLASH_SCREEN, component: PlaceholderScreen },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_WARNING_SCREEN,
    component: PlaceholderScreen,
    startsWithoutParams: true,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_FAQ,
    component: PlaceholderScreen,
    title: Resources.RI_HEADER_GO_BACK_FAQ,
  },
  { route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LOADING_SCREEN, component: PlaceholderScreen },
  { route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_SCREEN, component: PlaceholderScreen },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_LIST_DETAILS_SCREEN,
    component: PlaceholderScreen,
  },
  { route: NavigationRoutes.IMAGE_RECOGNITION_RESULT_FINISH_SCREEN, component: PlaceholderScreen },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MODULE_VIEW,
    component: PlaceholderScreen,
    startsWithoutParams: true,
  },
];

export function ImageRecognitionNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
