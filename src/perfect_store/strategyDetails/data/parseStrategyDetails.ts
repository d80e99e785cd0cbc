import type {
  ConsolidatedStrategy,
  DailyStrategy,
  StrategyDetails,
} from '@/perfect_store/strategyDetails/data/StrategyDetails';

export function parseStrategyDetails(
  { date, score, pillars, bonus, source, ...strategyInfo }: DailyStrategy,
  consolidated?: ConsolidatedStrategy,
): StrategyDetails {
  return {
    strategyInfo,
    lastScoreInfo: { date, score, pillars, bonus, source },
    consolidatedScoreInfo: consolidated,
  };
}
