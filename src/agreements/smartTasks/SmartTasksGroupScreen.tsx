import { useMemo, useState } from 'react';
import { SmartTaskList } from '@/agreements/smartTasks/SmartTaskList';
import {
  mapAndroidTasksToListData,
  mapIosItemsToListData,
  type SmartTaskItem,
} from '@/agreements/smartTasks/smartTaskRows';
import { useSmartTaskGroup } from '@/agreements/smartTasks/useSmartTaskGroup';
import { isIOS } from '@/platform/os';
import type { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { useRouteParams } from '@/services/navigation/useRouteParams';
import { LoadError } from '@/ui/screenStates/LoadError';
import { LoadingState } from '@/ui/screenStates/LoadingState';

/** The products with an open task. An iPhone's host passes them on, Android's has to be asked. */
export function SmartTasksGroupScreen() {
  const { items, surveyCategoryId } =
    useRouteParams<typeof NavigationRoutes.SMART_TASKS_SCREEN>() ?? {};
  if (isIOS()) return <HandedTasks items={items} />;
  return surveyCategoryId ? <AskedTasks surveyCategoryId={surveyCategoryId} /> : null;
}

function HandedTasks({ items }: { items?: SmartTaskItem[] }) {
  const [filterText, setFilterText] = useState('');
  const data = useMemo(() => mapIosItemsToListData(items, filterText), [items, filterText]);
  return (
    <SmartTaskList
      total={items?.length ?? 0}
      data={data}
      filterText={filterText}
      setFilterText={setFilterText}
    />
  );
}

function AskedTasks({ surveyCategoryId }: { surveyCategoryId: number | string }) {
  const { filteredTasks, total, isLoading, reload, ...search } =
    useSmartTaskGroup(surveyCategoryId);
  const data = useMemo(() => mapAndroidTasksToListData(filteredTasks), [filteredTasks]);
  if (total === undefined) return isLoading ? <LoadingState /> : <LoadError onRetry={reload} />;
  return <SmartTaskList total={total} data={data} {...search} />;
}
