import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

const screens: FeatureScreen[] = [
  { route: NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN, component: PlaceholderScreen },
  { route: NavigationRoutes.AGREEMENT_TASKS_SCREEN, component: PlaceholderScreen },
  { route: NavigationRoutes.SMART_TASKS_SCREEN, component: PlaceholderScreen },
];

export function TasksNavigator({ initialStackScreen, initialParams }: Opening) {
  return (
    <FeatureStack
      screens={screens}
      initialRoute={initialStackScreen}
      initialParams={initialParams}
    />
  );
}
