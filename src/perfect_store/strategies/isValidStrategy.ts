import type { StrategyDto } from '@/perfect_store/api/records/ScoreListDto';

const HIDING_MARK = '[hide]';

/** Whether the phone shows the strategy. Clients can also hide one by its name. */
export function isValidStrategy(strategy: StrategyDto | undefined): strategy is StrategyDto {
  if (!strategy || strategy.hideOnMobile) return false;
  const name = strategy.name.trim();
  return !name.startsWith(HIDING_MARK) && !name.endsWith(HIDING_MARK);
}
