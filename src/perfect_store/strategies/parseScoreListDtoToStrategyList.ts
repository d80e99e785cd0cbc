import type { ScoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import { parseDailyScore } from '@/perfect_store/scores/parseDailyScore';
import { formatDailyScoreDate } from '@/perfect_store/scores/scoreDates';
import { getMergedScores } from '@/perfect_store/strategies/getMergedScores';
import { isValidStrategy } from '@/perfect_store/strategies/isValidStrategy';
import { orderPerfectStoreStrategies } from '@/perfect_store/strategies/orderPerfectStoreStrategies';
import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';

/** All scores of the strategies that the phone may show. */
export function parseScoreListDtoToStrategyList({
  pointsOfSale,
  strategies,
  standings,
}: ScoreListDto): StrategyListItem[] {
  const items = pointsOfSale.flatMap((pos) =>
    getMergedScores(pos.scores, pos.consolidatedScores).flatMap((score): StrategyListItem[] => {
      const strategy = strategies.find(({ id }) => id === score.strategyId);
      if (!isValidStrategy(strategy)) return [];
      const { consolidationEnabled } = strategy;
      return [
        {
          id: strategy.id,
          index: score.index,
          posId: pos.id,
          posName: pos.name,
          employeeId: score.employeeId,
          employeeName: score.employeeName,
          title: strategy.name,
          period: consolidationEnabled
            ? (score.titleDate ?? '')
            : formatDailyScoreDate(score.scoreDate),
          scoreDate: score.scoreDate,
          consolidationEnabled,
          source: strategy.source,
          bonus: score.bonus,
          score: parseDailyScore(score, standings),
        },
      ];
    }),
  );
  return orderPerfectStoreStrategies(items);
}
