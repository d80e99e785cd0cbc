import { createStore } from 'zustand';
import {
  BonusFilter,
  ScoreTypeFilter,
  StatusFilter,
} from '@/perfect_store/strategyList/filter/filterOptions';
import {
  DEFAULT_FILTER_VALUES,
  type FilterValues,
} from '@/perfect_store/strategyList/filter/FilterValues';
import { SortOption } from '@/perfect_store/strategyList/sort/sortOptions';

/** The values by which the loaded list can be filtered. */
interface AvailableData {
  availableEmployeeNames: string[];
  hasBonusStrategies: boolean;
}

export interface StrategyListStore extends AvailableData {
  showSortModal: boolean;
  showFilterModal: boolean;
  sortOption: SortOption;
  filterValues: FilterValues;
  setShowSortModal(showSortModal: boolean): void;
  setShowFilterModal(showFilterModal: boolean): void;
  setSortOption(sortOption: SortOption): void;
  applyFilters(filterValues: FilterValues): void;
  setAvailableData(data: Partial<AvailableData>): void;
}

export const createStrategyListStore = () =>
  createStore<StrategyListStore>((set) => ({
    showSortModal: false,
    showFilterModal: false,
    sortOption: SortOption.DATE_NEW,
    filterValues: DEFAULT_FILTER_VALUES,
    availableEmployeeNames: [],
    hasBonusStrategies: false,
    setShowSortModal: (showSortModal) => set({ showSortModal }),
    setShowFilterModal: (showFilterModal) => set({ showFilterModal }),
    setSortOption: (sortOption) => set({ sortOption }),
    applyFilters: (filterValues) => set({ filterValues }),
    setAvailableData: (data) => set(data),
  }));

export function selectIsFilterSelected({ filterValues }: StrategyListStore): boolean {
  const { statusFilter, bonusFilter, scoreTypeFilter, employeeFilter } = filterValues;
  const isAnyStatus = statusFilter.length === 1 && statusFilter[0] === StatusFilter.ALL;
  return !(
    isAnyStatus &&
    bonusFilter === BonusFilter.ALL &&
    scoreTypeFilter === ScoreTypeFilter.ALL &&
    employeeFilter === undefined
  );
}
