/** The components that sort and filter the list of strategies. */
export { EmployeeFilterPanel } from '@/perfect_store/components/strategyList/EmployeeFilterPanel';
export {
  EmployeeRow,
  SortSelectionRow,
} from '@/perfect_store/components/strategyList/SelectionRow';
export { EmployeeSection } from '@/perfect_store/components/strategyList/EmployeeSection';
export { EmployeeSelectionPage } from '@/perfect_store/components/strategyList/EmployeeSelectionPage';
export { FilterModal } from '@/perfect_store/components/strategyList/FilterModal';
export { FilterSection } from '@/perfect_store/components/strategyList/FilterSection';
export { FiltersPage } from '@/perfect_store/components/strategyList/FiltersPage';
export { SortModal } from '@/perfect_store/components/strategyList/SortModal';
export { SortSelectionList } from '@/perfect_store/components/strategyList/SortSelectionList';
export { StrategyListHeader } from '@/perfect_store/components/strategyList/StrategyListHeader';
