export { FilterButton } from '@/ui/filter/FilterButton';
export { FilterGroup } from '@/ui/filter/FilterGroup';
export { FilterList } from '@/ui/filter/FilterList';
export { OrderByCriteria } from '@/ui/filter/OrderByCriteria';
export { OrderByModal } from '@/ui/filter/OrderByModal';
export { SearchInput } from '@/ui/filter/SearchInput';
export { ViewToggleButton } from '@/ui/filter/ViewToggleButton';
