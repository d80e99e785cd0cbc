import type { StrategyListItem } from '@/perfect_store/strategies/StrategyListItem';
import { SortOption } from '@/perfect_store/strategyList/sort/sortOptions';

type Compare = (first: StrategyListItem, second: StrategyListItem) => number;

const byDate: Compare = (first, second) => first.scoreDate.localeCompare(second.scoreDate);
const byTitle: Compare = (first, second) => first.title.localeCompare(second.title);
const getPoints = ({ score }: StrategyListItem): number => Number.parseFloat(score.top) || 0;
const byScore: Compare = (first, second) => getPoints(first) - getPoints(second);
const reverse =
  (compare: Compare): Compare =>
  (first, second) =>
    compare(second, first);

const comparisons: Record<SortOption, Compare> = {
  [SortOption.DATE_NEW]: reverse(byDate),
  [SortOption.DATE_OLD]: byDate,
  [SortOption.SCORE_HIGH]: reverse(byScore),
  [SortOption.SCORE_LOW]: byScore,
  [SortOption.TITLE_AZ]: byTitle,
  [SortOption.TITLE_ZA]: reverse(byTitle),
};

/** Equal scores keep the score engine's order; those without a place in that order come last. */
export const sortStrategiesByOption = (
  strategies: StrategyListItem[],
  option: SortOption,
): StrategyListItem[] =>
  [...strategies].sort(
    (first, second) => comparisons[option](first, second) || getPlace(first) - getPlace(second),
  );

const getPlace = ({ index }: StrategyListItem): number => index ?? Number.MAX_VALUE;
