import { useQuery } from '@tanstack/react-query';
import type { ScoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import { getDailyScores } from '@/perfect_store/api/scoreEngineApi';
import { checkQorla } from '@/perfect_store/state/checkQorla';
import { parseScoreListDtoToDailyStrategy } from '@/perfect_store/strategyDetails/data/parseScoreListDtoToDailyStrategy';
import { AccessInfo } from '@/services/host/hostModules';
import { getScreenState } from '@/ui/screenStates/getScreenState';

/** The key has no strategy and no employee, because one answer serves all those of a shop. */
export const getDailyStrategyKey = (posId: number) => ['useDailyStrategy', posId];

export function useDailyStrategy(posId: number, employeeId: number, strategyId: number) {
  const query = useQuery({
    queryKey: getDailyStrategyKey(posId),
    queryFn: async () => {
      const access = await AccessInfo.currentAccess();
      const isQorla = await checkQorla();
      return getDailyScores(access.environmentId, posId, access.employeeId, isQorla);
    },
    // Some hosts give these ids as texts, while the answer has numbers.
    select: (answer: ScoreListDto) =>
      parseScoreListDtoToDailyStrategy(
        answer,
        Number(posId),
        Number(employeeId),
        Number(strategyId),
      ),
  });
  return { state: getScreenState(query), refetch: query.refetch };
}
