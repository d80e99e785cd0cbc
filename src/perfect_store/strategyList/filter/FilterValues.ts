import {
  BonusFilter,
  ScoreTypeFilter,
  StatusFilter,
} from '@/perfect_store/strategyList/filter/filterOptions';

export interface FilterValues {
  /** The chosen standings in the order of the presses; there is always at least one. */
  statusFilter: StatusFilter[];
  bonusFilter: BonusFilter;
  scoreTypeFilter: ScoreTypeFilter;
  /** The chosen employee's name; absent for all employees. */
  employeeFilter?: string;
}

export const DEFAULT_FILTER_VALUES: FilterValues = {
  statusFilter: [StatusFilter.ALL],
  bonusFilter: BonusFilter.ALL,
  scoreTypeFilter: ScoreTypeFilter.ALL,
};
