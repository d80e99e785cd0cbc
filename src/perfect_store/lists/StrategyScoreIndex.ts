/** The components of a strategy's details. */
export { PerformancePillar } from '@/perfect_store/strategyDetails/score/PerformancePillar';
export { PerformancePillarsCard } from '@/perfect_store/strategyDetails/score/PerformancePillarsCard';
export { PerformancePillarsGroup } from '@/perfect_store/strategyDetails/score/PerformancePillarsGroup';
export { ScoreHistoryCard } from '@/perfect_store/strategyDetails/score/ScoreHistoryCard';
export { ScoreRulesCard } from '@/perfect_store/strategyDetails/score/ScoreRulesCard';
export { StrategyScoreInfo } from '@/perfect_store/strategyDetails/score/StrategyScoreInfo';
