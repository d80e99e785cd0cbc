import {
  BonusFilter,
  ScoreTypeFilter,
  StatusFilter,
} from '@/perfect_store/state/strategyList/filterOptions';

export interface FilterValues {
  /** Never empty, in the order of choice. */
  statusFilter: StatusFilter[];
  bonusFilter: BonusFilter;
  scoreTypeFilter: ScoreTypeFilter;
  /** A name; all employees when absent. */
  employeeFilter?: string;
}

export const DEFAULT_FILTER_VALUES: FilterValues = {
  statusFilter: [StatusFilter.ALL],
  bonusFilter: BonusFilter.ALL,
  scoreTypeFilter: ScoreTypeFilter.ALL,
};
