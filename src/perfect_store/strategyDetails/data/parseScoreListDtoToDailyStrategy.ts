import type { ScoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import { parseDailyScore } from '@/perfect_store/scores/parseDailyScore';
import { parseStandingRanges } from '@/perfect_store/scores/standingRanges';
import { isValidStrategy } from '@/perfect_store/strategies/isValidStrategy';
import { orderPerfectStoreStrategies } from '@/perfect_store/strategies/orderPerfectStoreStrategies';
import { parsePillar } from '@/perfect_store/strategyDetails/data/parsePillar';
import type { DailyStrategy } from '@/perfect_store/strategyDetails/data/StrategyDetails';

/** One employee's score of a strategy, if there is one and the phone may show the strategy. */
export function parseScoreListDtoToDailyStrategy(
  { pointsOfSale, strategies, standings }: ScoreListDto,
  posId: number,
  employeeId: number,
  strategyId: number,
): DailyStrategy | undefined {
  const pos = pointsOfSale.find(({ id }) => id === posId);
  const strategy = strategies.find(({ id }) => id === strategyId);
  const score = pos?.scores.find(
    (candidate) => candidate.strategyId === strategyId && candidate.employeeId === employeeId,
  );
  if (!pos || !score || !isValidStrategy(strategy)) return undefined;

  return {
    strategyId,
    title: strategy.name,
    date: score.scoreDate,
    posId,
    posName: pos.name,
    employeeId,
    employeeName: score.employeeName,
    source: strategy.source,
    consolidationEnabled: strategy.consolidationEnabled,
    bonus: score.bonus,
    score: parseDailyScore(score, standings),
    pillars: orderPerfectStoreStrategies([...score.pillars]).map(parsePillar),
    standingsRange: parseStandingRanges(standings),
  };
}
