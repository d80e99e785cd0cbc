import { Resources } from '@/i18n/Resources';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE,
    component: PlaceholderScreen,
    title: Resources.RI_MY_PERFORMANCE_SCREEN_TITLE,
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_HELP,
    component: PlaceholderScreen,
    title: Resources.RI_MY_PERFORMANCE_HELP_SCREEN_TITLE,
  },
  { route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW, component: PlaceholderScreen },
];

export function ImageRecognitionMyPerformanceNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
