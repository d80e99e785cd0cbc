/** The components of a strategy's details. */
export { PerformancePillar } from '@/perfect_store/components/strategyScore/PerformancePillar';
export { PerformancePillarsCard } from '@/perfect_store/components/strategyScore/PerformancePillarsCard';
export { PerformancePillarsGroup } from '@/perfect_store/components/strategyScore/PerformancePillarsGroup';
export { ScoreHistoryCard } from '@/perfect_store/components/strategyScore/ScoreHistoryCard';
export { ScoreRulesCard } from '@/perfect_store/components/strategyScore/ScoreRulesCard';
export { StrategyScoreInfo } from '@/perfect_store/components/strategyScore/StrategyScoreInfo';
