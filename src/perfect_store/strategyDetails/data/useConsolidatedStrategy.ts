import { useQuery } from '@tanstack/react-query';
import { getConsolidatedStrategy } from '@/perfect_store/api/scoreEngineApi';
import { parseConsolidatedStrategyDtoToModel } from '@/perfect_store/strategyDetails/data/parseConsolidatedStrategyDtoToModel';
import { AccessInfo } from '@/services/host/hostModules';
import { getScreenState } from '@/ui/screenStates/getScreenState';

export const getConsolidatedStrategyKey = (
  posId: number,
  employeeId: number,
  strategyId: number,
  date: string,
) => ['useConsolidatedStrategy', posId, strategyId, employeeId, date];

/** The state is LOADING for as long as the request isn't enabled. */
export function useConsolidatedStrategy(
  posId: number,
  employeeId: number,
  strategyId: number,
  date: string,
  { enabled }: { enabled: boolean },
) {
  const query = useQuery({
    queryKey: getConsolidatedStrategyKey(posId, employeeId, strategyId, date),
    queryFn: async () => {
      const { environmentId } = await AccessInfo.currentAccess();
      return getConsolidatedStrategy(environmentId, posId, employeeId, strategyId, date);
    },
    select: parseConsolidatedStrategyDtoToModel,
    enabled,
  });
  return { state: getScreenState(query), refetch: query.refetch };
}
