/** The components that sort and filter the list of strategies. */
export { EmployeeFilterPanel } from '@/perfect_store/strategyList/filter/EmployeeFilterPanel';
export { EmployeeRow, SortSelectionRow } from '@/perfect_store/strategyList/SelectionRow';
export { EmployeeSection } from '@/perfect_store/strategyList/filter/EmployeeSection';
export { EmployeeSelectionPage } from '@/perfect_store/strategyList/filter/EmployeeSelectionPage';
export { FilterModal } from '@/perfect_store/strategyList/filter/FilterModal';
export { FilterSection } from '@/perfect_store/strategyList/filter/FilterSection';
export { FiltersPage } from '@/perfect_store/strategyList/filter/FiltersPage';
export { SortModal } from '@/perfect_store/strategyList/sort/SortModal';
export { SortSelectionList } from '@/perfect_store/strategyList/sort/SortSelectionList';
export { StrategyListHeader } from '@/perfect_store/strategyList/StrategyListHeader';
