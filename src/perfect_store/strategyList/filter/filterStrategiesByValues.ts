import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import {
  BonusFilter,
  ScoreTypeFilter,
  STATUS_FILTER_TO_LABEL,
  StatusFilter,
} from '@/perfect_store/strategyList/filter/filterOptions';
import type { FilterValues } from '@/perfect_store/strategyList/filter/FilterValues';

export function filterStrategiesByValues(
  strategies: StrategyListItem[],
  { statusFilter, bonusFilter, scoreTypeFilter, employeeFilter }: FilterValues,
): StrategyListItem[] {
  const labels = statusFilter.flatMap((status) =>
    status === StatusFilter.ALL ? [] : [STATUS_FILTER_TO_LABEL[status]],
  );
  return strategies.filter(({ score, bonus, consolidationEnabled, employeeName }) => {
    const { label } = score.status;
    return (
      (labels.length === 0 || (label !== undefined && labels.includes(label))) &&
      (bonusFilter === BonusFilter.ALL || bonus === (bonusFilter === BonusFilter.WITH_BONUS)) &&
      (scoreTypeFilter === ScoreTypeFilter.ALL ||
        consolidationEnabled === (scoreTypeFilter === ScoreTypeFilter.CONSOLIDATED)) &&
      (employeeFilter === undefined || employeeName === employeeFilter)
    );
  });
}
