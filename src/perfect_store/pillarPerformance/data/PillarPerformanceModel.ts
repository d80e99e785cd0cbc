import type {
  GroupedAssortmentDto,
  PillarPerformanceDto,
} from '@/perfect_store/api/records/PillarPerformanceDto';
import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';

/** Whether a criterion shows only what missed its target, or everything. */
export type CriteriaFilter = 'losses' | 'all';

/** The points of a condition, group, day or criterion, ready to be shown. */
export interface PointTexts {
  achievedAndMaxScores: string;
  unachievedScore: string;
}

export interface ConditionModel extends PointTexts {
  key: string;
  title: string;
  scored: boolean;
  expectedValue: string;
  result: string;
  reported: boolean;
  reachedTarget: boolean;
}

/** One day of a criterion whose score is the average of several. */
export interface ConsolidationSummaryModel extends PointTexts {
  key: string;
  id: number | string;
  name: string;
  reported: boolean;
  scored: boolean;
  compound: boolean;
  achievedPercent: number | string;
  executionBaseDate: string;
  reachedTarget: boolean;
}

/** A group of products within a compound criterion; its lost points aren't formatted. */
export type GroupedAssortmentModel = Omit<GroupedAssortmentDto, 'conditions'> &
  PointTexts & { conditions: ConditionModel[] };

export interface CriteriaModel extends PointTexts {
  id: number | string;
  title: string;
  reachedTarget: boolean;
  reported: boolean;
  compound: boolean;
  conditions: ConditionModel[];
  consolidationSummaryCriterias: ConsolidationSummaryModel[];
  groupedAssortmentConditions?: GroupedAssortmentModel[];
}

export interface PillarPerformanceModel extends Pick<
  PillarPerformanceDto,
  | 'id'
  | 'reachedTarget'
  | 'reported'
  | 'isConsolidated'
  | 'isAssortmentGrouped'
  | 'bonus'
  | 'formula'
  | 'daysOfConsolidation'
> {
  /** The key of the pillar's tab: the pillar's name. */
  key: string;
  /** The position among the pillars. */
  index: number;
  title: string;
  score: StrategyScore;
  /** The criteria by filter: both lists have the same criteria in the same order. */
  criterias: Record<CriteriaFilter, CriteriaModel[]>;
}
