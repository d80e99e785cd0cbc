import type { ServiceId } from '@/agreements/api/agreementRecords';
import type { SmartTaskItem } from '@/agreements/smartTasks/smartTaskRows';
import { SmartTasksGroupScreen } from '@/agreements/smartTasks/SmartTasksGroupScreen';
import { AgreementTaskGroupsScreen } from '@/agreements/tasks/AgreementTaskGroupsScreen';
import { AgreementTasksScreen } from '@/agreements/tasks/AgreementTasksScreen';
import type { Opening } from '@/services/navigation/Opening';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { FeatureStack, type FeatureScreen } from '@/ui/navigation/FeatureStack';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    [NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN]: { surveyCategoryId: ServiceId };
    [NavigationRoutes.AGREEMENT_TASKS_SCREEN]: { agreementDetailsId: ServiceId };
    [NavigationRoutes.SMART_TASKS_SCREEN]:
      { surveyCategoryId?: ServiceId; items?: SmartTaskItem[] } | undefined;
  }
}

const screens: FeatureScreen[] = [
  {
    route: NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN,
    getComponent: () => AgreementTaskGroupsScreen,
  },
  { route: NavigationRoutes.AGREEMENT_TASKS_SCREEN, getComponent: () => AgreementTasksScreen },
  { route: NavigationRoutes.SMART_TASKS_SCREEN, getComponent: () => SmartTasksGroupScreen },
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
