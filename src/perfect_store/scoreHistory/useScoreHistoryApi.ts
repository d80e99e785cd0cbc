import { useQuery } from '@tanstack/react-query';
import type { ScoreHistoryDto } from '@/perfect_store/api/records/ScoreHistoryDto';
import { getScoreHistory } from '@/perfect_store/api/scoreEngineApi';
import { useQueryState } from '@/perfect_store/state/useQueryState';
import { useRefresh } from '@/perfect_store/state/useRefresh';
import { parseScoreHistoryDtoToModel } from '@/perfect_store/scoreHistory/parseScoreHistoryDtoToModel';
import { AccessInfo } from '@/services/host/hostModules';

interface ScoreHistoryQuery {
  posId: number;
  strategyId: number;
  employeeId: number;
}

export function useScoreHistoryApi({ posId, strategyId, employeeId }: ScoreHistoryQuery) {
  const queryKey = ['useScoreHistoryApi', posId, strategyId, employeeId];
  const query = useQuery({
    queryKey,
    queryFn: async () => {
      const { environmentId } = await AccessInfo.currentAccess();
      return getScoreHistory(environmentId, posId, employeeId, strategyId);
    },
    select: selectScores,
  });
  const { isRefreshing, refresh } = useRefresh(queryKey);
  return { result: useQueryState(query, isRefreshing), refetch: query.refetch, refresh };
}

const selectScores = (answer: ScoreHistoryDto) => parseScoreHistoryDtoToModel(answer).scores;
