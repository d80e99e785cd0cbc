import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import { getDailyAndConsolidatedScores } from '@/perfect_store/api/scoreEngineApi';
import { checkQorla } from '@/perfect_store/state/checkQorla';
import { useRefresh } from '@/perfect_store/state/queries/useRefresh';
import { parseScoreListDtoToStrategyList } from '@/perfect_store/state/strategies/parseScoreListDtoToStrategyList';
import type { StrategyListItem } from '@/perfect_store/state/strategies/StrategyListItem';
import { AccessInfo } from '@/services/host/hostModules';
import { getScreenState } from '@/ui/screenStates/getScreenState';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

/** The scores of a shop. Needs no navigation: a widget in a screen of the host draws them too. */
export function useStrategyList(posId: number) {
  const queryKey = ['useStrategyList', posId];
  const { data, status, fetchStatus, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      const { environmentId, employeeId } = await AccessInfo.currentAccess();
      const isQorla = await checkQorla();
      return getDailyAndConsolidatedScores(environmentId, posId, employeeId, isQorla);
    },
    select: parseScoreListDtoToStrategyList,
  });
  const { isRefreshing, refresh } = useRefresh(queryKey);

  const result = useMemo(
    (): ScreenState<StrategyListItem[]> =>
      isRefreshing
        ? { state: ScreenStates.LOADING }
        : getScreenState({ data, status, fetchStatus }),
    [isRefreshing, data, status, fetchStatus],
  );
  return { result, refetch, refresh };
}
