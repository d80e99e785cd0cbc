import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { PhotoPreviewScreen } from '@/image_recognition/camera/confirm/PhotoPreviewScreen';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE]: object | undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_HELP]: object | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE,
    getComponent: () => PlaceholderScreen,
    title: Resources.RI_MY_PERFORMANCE_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_HELP,
    getComponent: () => PlaceholderScreen,
    title: Resources.RI_MY_PERFORMANCE_HELP_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW,
    getComponent: () => PhotoPreviewScreen,
  },
];

export function ImageRecognitionMyPerformanceNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
