import { useRefresh } from '@/perfect_store/state/useRefresh';
import { parseStrategyDetails } from '@/perfect_store/strategyDetails/data/parseStrategyDetails';
import type {
  ConsolidatedStrategy,
  DailyStrategy,
  StrategyDetails,
} from '@/perfect_store/strategyDetails/data/StrategyDetails';
import {
  getConsolidatedStrategyKey,
  useConsolidatedStrategy,
} from '@/perfect_store/strategyDetails/data/useConsolidatedStrategy';
import {
  getDailyStrategyKey,
  useDailyStrategy,
} from '@/perfect_store/strategyDetails/data/useDailyStrategy';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

/**
 * The last score of a strategy and, if the strategy is consolidated, its consolidation of that day.
 */
export function useStrategyDetails(posId: number, employeeId: number, strategyId: number) {
  const daily = useDailyStrategy(posId, employeeId, strategyId);
  const date = daily.state.data?.date ?? '';
  const enabled = daily.state.data?.consolidationEnabled === true && date !== '';
  const consolidated = useConsolidatedStrategy(posId, employeeId, strategyId, date, { enabled });

  const { isRefreshing, refresh } = useRefresh(
    getDailyStrategyKey(posId),
    ...(enabled ? [getConsolidatedStrategyKey(posId, employeeId, strategyId, date)] : []),
  );

  const state: ScreenState<StrategyDetails> = isRefreshing
    ? { state: ScreenStates.LOADING }
    : joinStates(daily.state, consolidated.state);

  return {
    state,
    refetch: () => {
      void daily.refetch();
      if (enabled) void consolidated.refetch();
    },
    refresh,
  };
}

/**
 * A missing consolidation counts as a failure: the daily score alone would look like the whole
 * result.
 */
function joinStates(
  daily: ScreenState<DailyStrategy>,
  consolidated: ScreenState<ConsolidatedStrategy>,
): ScreenState<StrategyDetails> {
  if (daily.state !== ScreenStates.DATA) return daily;
  const { consolidationEnabled, date } = daily.data;
  if (!consolidationEnabled) {
    return { state: ScreenStates.DATA, data: parseStrategyDetails(daily.data) };
  }
  if (consolidated.state === ScreenStates.DATA) {
    return {
      state: ScreenStates.DATA,
      data: parseStrategyDetails(daily.data, consolidated.data),
    };
  }
  // Without a date no consolidation is requested, so its loading would never end.
  const isLoading = date !== '' && consolidated.state === ScreenStates.LOADING;
  return { state: isLoading ? ScreenStates.LOADING : ScreenStates.ERROR };
}
