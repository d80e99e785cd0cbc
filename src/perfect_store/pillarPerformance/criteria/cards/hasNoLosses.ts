import type {
  CriteriaFilter,
  CriteriaModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';

/**
 * Whether the list shows only losses and this criterion has none: its card then can't be opened.
 */
export const hasNoLosses = ({ reachedTarget }: CriteriaModel, filter: CriteriaFilter): boolean =>
  filter === 'losses' && reachedTarget;
