import type {
  ConditionDto,
  ConsolidationSummaryDto,
  CriteriaDto,
  GroupedAssortmentDto,
} from '@/perfect_store/api/records/PillarPerformanceDto';
import type { ItemFilter } from '@/perfect_store/pillarPerformance/data/filterByLosses';
import { formatExecutionDate } from '@/perfect_store/pillarPerformance/data/formatExecutionDate';
import type {
  ConditionModel,
  ConsolidationSummaryModel,
  CriteriaModel,
  GroupedAssortmentModel,
} from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { orderPerfectStoreStrategies } from '@/perfect_store/strategies/orderPerfectStoreStrategies';

const keepAll: ItemFilter = () => true;

/** The filter leaves out conditions and groups, but never the daily summaries. */
export const parseCriteriaToModel = (
  {
    id,
    name,
    reachedTarget,
    reported,
    compound,
    conditions,
    consolidationSummaryCriterias,
    groupedAssortmentConditions,
    ...points
  }: CriteriaDto,
  filter = keepAll,
): CriteriaModel => ({
  id,
  title: name,
  achievedAndMaxScores: formatPoints(points.achievedScore, points.maxScore),
  unachievedScore: formatLoss(points.unachievedScore),
  reachedTarget,
  reported,
  compound,
  conditions: parseConditions(conditions, filter),
  consolidationSummaryCriterias: orderPerfectStoreStrategies([
    ...consolidationSummaryCriterias,
  ]).map(parseSummary),
  groupedAssortmentConditions:
    groupedAssortmentConditions &&
    orderPerfectStoreStrategies(groupedAssortmentConditions.filter(filter)).map((group) =>
      parseGroupedAssortedConditionsToModel(group, filter),
    ),
});

export const parseGroupedAssortedConditionsToModel = (
  group: GroupedAssortmentDto,
  filter = keepAll,
): GroupedAssortmentModel => ({
  ...group,
  achievedAndMaxScores: formatPoints(group.achievedScore, group.maxScore),
  conditions: parseConditions(group.conditions, filter),
});

const parseConditions = (conditions: ConditionDto[], filter: ItemFilter): ConditionModel[] =>
  orderPerfectStoreStrategies(conditions.filter(filter)).map((condition) => ({
    key: String(condition.index),
    title: condition.name,
    achievedAndMaxScores: formatPoints(condition.achievedScore, condition.maxScore),
    unachievedScore: formatLoss(condition.unachievedScore),
    scored: condition.scored,
    expectedValue: condition.expectedValue,
    result: condition.actualValue,
    reported: condition.reported,
    reachedTarget: condition.reachedTarget,
  }));

const parseSummary = ({
  index,
  scoreAchieved,
  scoreMax,
  unachievedScore,
  execution_base_date: executionDate,
  reachedTarget,
  ...summary
}: ConsolidationSummaryDto): ConsolidationSummaryModel => ({
  ...summary,
  key: String(index),
  achievedAndMaxScores: formatPoints(scoreAchieved, scoreMax),
  unachievedScore: formatLoss(unachievedScore),
  executionBaseDate: formatExecutionDate(executionDate),
  reachedTarget: reachedTarget ?? (summary.scored && Number(scoreAchieved) === Number(scoreMax)),
});

type Figure = number | string;

const formatPoints = (achieved: Figure, most: Figure): string => `${achieved} / ${most}`;

const formatLoss = (unachieved: string): string =>
  unachieved === '0' ? unachieved : `-${unachieved}`;
