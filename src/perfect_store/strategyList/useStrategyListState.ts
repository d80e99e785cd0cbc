import { useEffect, useMemo } from 'react';
import { filterStrategiesByValues } from '@/perfect_store/strategyList/filter/filterStrategiesByValues';
import { sortStrategiesByOption } from '@/perfect_store/strategyList/sort/sortStrategiesByOption';
import { useNotPerfectStrategiesAnalytics } from '@/perfect_store/strategyList/useNotPerfectStrategiesAnalytics';
import { useStrategyList } from '@/perfect_store/strategyList/useStrategyList';
import { useStrategyListStore } from '@/perfect_store/strategyList/useStrategyListStore';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

/** The scores of a shop, filtered and sorted as the user has chosen. */
export function useStrategyListState(posId: number) {
  const { result, ...actions } = useStrategyList(posId);
  const filterValues = useStrategyListStore((store) => store.filterValues);
  const sortOption = useStrategyListStore((store) => store.sortOption);
  const setAvailableData = useStrategyListStore((store) => store.setAvailableData);

  useEffect(() => {
    if (result.state !== ScreenStates.DATA) return;
    const names = new Set(result.data.map(({ employeeName }) => employeeName).filter(Boolean));
    setAvailableData({
      availableEmployeeNames: [...names].sort((first, second) => first.localeCompare(second)),
      hasBonusStrategies: result.data.some(({ bonus }) => bonus),
    });
  }, [result, setAvailableData]);

  useNotPerfectStrategiesAnalytics(result);

  const shown = useMemo(() => {
    if (result.state !== ScreenStates.DATA) return result;
    const filtered = filterStrategiesByValues(result.data, filterValues);
    return { ...result, data: sortStrategiesByOption(filtered, sortOption) };
  }, [result, filterValues, sortOption]);

  return { result: shown, ...actions };
}
