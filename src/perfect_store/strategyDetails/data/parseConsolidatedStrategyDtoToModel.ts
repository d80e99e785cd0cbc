import type {
  ConsolidatedPillarDto,
  ConsolidatedStrategyDto,
} from '@/perfect_store/api/records/ConsolidatedStrategyDto';
import type { StandingDto } from '@/perfect_store/api/records/ScoreListDto';
import { mountScoreLabel } from '@/perfect_store/scores/formatScore';
import { parseStanding, type StandingRange } from '@/perfect_store/scores/standingRanges';
import { createScoreStatusLabel } from '@/perfect_store/scores/standings/createScoreStatusLabel';
import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import type { RatedScore } from '@/perfect_store/scores/StrategyScore';
import { orderPerfectStoreStrategies } from '@/perfect_store/strategies/orderPerfectStoreStrategies';
import type { ConsolidatedStrategy } from '@/perfect_store/strategyDetails/data/StrategyDetails';
import type { StrategyPillar } from '@/perfect_store/strategyDetails/data/StrategyPillar';

export const parseConsolidatedStrategyDtoToModel = ({
  strategyId,
  title,
  pointOfSaleId,
  achievedScore,
  maxScore,
  achievedPercent,
  standingId,
  standings,
  pillars,
}: ConsolidatedStrategyDto): ConsolidatedStrategy => ({
  id: strategyId,
  title,
  posId: pointOfSaleId,
  score: parseConsolidatedScore(
    achievedScore,
    maxScore,
    achievedPercent,
    parseStanding(standingId, standings),
  ),
  pillars: parseConsolidatedPillars(pillars, standings),
});

export const parseConsolidatedPillars = (
  pillars: ConsolidatedPillarDto[],
  standings: StandingDto[],
): StrategyPillar[] =>
  orderPerfectStoreStrategies([...pillars]).map(({ id, name, formula, ...score }) => ({
    id,
    label: name,
    score: parseConsolidatedScore(
      score.achievedScore,
      score.maxScore,
      score.achievedPercent,
      parseStanding(score.standingId, standings),
    ),
    consolidationFormula: formula && {
      type: formula.title.toLowerCase(),
      tip: formula.description,
    },
  }));

/** A score whose standing has a name of the client's own is labelled as one to watch. */
export const parseConsolidatedScore = (
  achievedScore: number,
  maxScore: number,
  achievedPercent: number,
  { color, name, labelMobile }: StandingRange,
): RatedScore => ({
  top: mountScoreLabel(achievedScore) ?? '0',
  bottom: mountScoreLabel(maxScore) ?? '0',
  percent: achievedPercent,
  status: { color, label: createScoreStatusLabel(name) ?? ScoreStatusLabel.WARNING, labelMobile },
});
