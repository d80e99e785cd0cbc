import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Resources } from '@/i18n/Resources';
import { PhotoPreviewScreen } from '@/image_recognition/camera/confirm/PhotoPreviewScreen';
import { MyPerformanceHelpScreen } from '@/image_recognition/screens/performance/MyPerformanceHelpScreen';
import { MyPerformanceScreen } from '@/image_recognition/screens/performance/MyPerformanceScreen';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { Opening } from '@/services/navigation/Opening';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { HeaderLeftIcon } from '@/ui/navigation/HeaderLeftIcon';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE]: undefined;
    [NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_HELP]: undefined;
  }
}

/** Shown on Android, too, because the button for the help is in the header. */
const withHeader = (backgroundColor: string): NativeStackNavigationOptions => ({
  headerShown: true,
  headerShadowVisible: false,
  headerStyle: { backgroundColor },
  orientation: 'portrait',
});

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE,
    getComponent: () => MyPerformanceScreen,
    title: Resources.RI_MY_PERFORMANCE_SCREEN_TITLE,
    options: ({ background }) => ({
      ...withHeader(background),
      headerLeft: () => <HeaderLeftIcon onPress={leaveToHost} />,
    }),
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_HELP,
    getComponent: () => MyPerformanceHelpScreen,
    title: Resources.RI_MY_PERFORMANCE_HELP_SCREEN_TITLE,
    options: ({ backgroundColor }) => withHeader(backgroundColor),
  },
  {
    route: NavigationRoutes.IMAGE_RECOGNITION_PHOTO_PREVIEW,
    getComponent: () => PhotoPreviewScreen,
    options: { headerShown: false, orientation: 'portrait' },
  },
];

export function ImageRecognitionMyPerformanceNavigator({ initialRoute, initialParams }: Opening) {
  return (
    <FeatureStack screens={screens} initialRoute={initialRoute} initialParams={initialParams} />
  );
}
