import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN]: object | undefined;
    [NavigationRoutes.AGREEMENT_TASKS_SCREEN]: object | undefined;
    [NavigationRoutes.SMART_TASKS_SCREEN]: object | undefined;
  }
}

const screens: FeatureScreen[] = [
  { route: NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN, getComponent: () => PlaceholderScreen },
  { route: NavigationRoutes.AGREEMENT_TASKS_SCREEN, getComponent: () => PlaceholderScreen },
  { route: NavigationRoutes.SMART_TASKS_SCREEN, getComponent: () => PlaceholderScreen },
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
