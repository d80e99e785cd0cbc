import type {
  CriteriaFilter,
  CriteriaModel,
} from '@/perfect_store/state/pillarPerformance/PillarPerformanceModel';

/** Among the losses there is then nothing to open. */
export const hasNoLosses = ({ reachedTarget }: CriteriaModel, filter: CriteriaFilter): boolean =>
  filter === 'losses' && reachedTarget;
