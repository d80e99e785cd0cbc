import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import type { ScoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import { getDailyAndConsolidatedScores } from '@/perfect_store/api/scoreEngineApi';
import { checkQorla } from '@/perfect_store/state/checkQorla';
import { useQueryState } from '@/perfect_store/state/useQueryState';
import { useRefresh } from '@/perfect_store/state/useRefresh';
import { parseScoreListDtoToStrategyList } from '@/perfect_store/strategies/parseScoreListDtoToStrategyList';
import { AccessInfo } from '@/services/host/hostModules';

/**
 * The scores of a shop. It uses no navigation, because a widget in the host's screens calls it,
 * too.
 */
export function useStrategyList(posId: number) {
  // Draws the list anew when the language changes.
  useTranslation();
  const queryKey = ['useStrategyList', posId];
  const query = useQuery({
    queryKey,
    queryFn: async () => {
      const { environmentId, employeeId } = await AccessInfo.currentAccess();
      const isQorla = await checkQorla();
      return getDailyAndConsolidatedScores(environmentId, posId, employeeId, isQorla);
    },
    // A new function each time, because the answer's days become texts in the current language.
    select: (answer: ScoreListDto) => parseScoreListDtoToStrategyList(answer),
  });
  const { isRefreshing, refresh } = useRefresh(queryKey);
  return { result: useQueryState(query, isRefreshing), refetch: query.refetch, refresh };
}
