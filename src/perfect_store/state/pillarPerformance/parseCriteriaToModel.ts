import type {
  ConditionDto,
  ConsolidationSummaryDto,
  CriteriaDto,
  GroupedAssortmentDto,
} from '@/perfect_store/api/records/PillarPerformanceDto';
import { formatExecutionDate } from '@/perfect_store/state/pillarPerformance/formatExecutionDate';
import { formatLoss, formatPoints } from '@/perfect_store/state/pillarPerformance/formatPoints';
import type {
  ConditionModel,
  ConsolidationSummaryModel,
  CriteriaModel,
  GroupedAssortmentModel,
} from '@/perfect_store/state/pillarPerformance/PillarPerformanceModel';

type ItemFilter = (item: { reachedTarget: boolean }) => boolean;

export const filterByLosses: ItemFilter = ({ reachedTarget }) => !reachedTarget;

const keepAll: ItemFilter = () => true;

export const sortByIndex = <Item extends { index: number }>(items: Item[]): Item[] =>
  [...items].sort((first, second) => first.index - second.index);

/** The filter decides on conditions and groups; the daily summaries always stay. */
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
  consolidationSummaryCriterias: sortByIndex(consolidationSummaryCriterias).map(parseSummary),
  groupedAssortmentConditions:
    groupedAssortmentConditions &&
    sortByIndex(groupedAssortmentConditions.filter(filter)).map((group) =>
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
  sortByIndex(conditions.filter(filter)).map((condition) => ({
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
