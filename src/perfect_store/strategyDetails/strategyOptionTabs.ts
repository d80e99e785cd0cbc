import { Resources } from '@/i18n/Resources';

export const StrategyDetailsTabOption = {
  CONSOLIDATED_SCORE: 'consolidated_score',
  LAST_SCORE: 'last_score',
} as const;

export type StrategyDetailsTabOption =
  (typeof StrategyDetailsTabOption)[keyof typeof StrategyDetailsTabOption];

/** The tabs of a consolidated strategy; their titles are translation keys. */
export const strategyOptionTabs = [
  {
    key: StrategyDetailsTabOption.CONSOLIDATED_SCORE,
    index: 0,
    title: Resources.STRATEGY_DETAILS_CONSOLIDATED_SCORE,
  },
  {
    key: StrategyDetailsTabOption.LAST_SCORE,
    index: 1,
    title: Resources.STRATEGY_DETAILS_LAST_SCORE,
  },
] as const;

export const isStrategyDetailsTabOption = (key: string): key is StrategyDetailsTabOption =>
  strategyOptionTabs.some((tab) => tab.key === key);
