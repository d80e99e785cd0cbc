/** The components that draw scores. */
export { BonusScoreArea } from '@/perfect_store/components/scores/BonusScoreArea';
export { GoalAchieved } from '@/perfect_store/components/scores/GoalAchieved';
export { LabeledScore } from '@/perfect_store/components/scores/LabeledScore';
export { PerfectStoreConsolidatedTooltip } from '@/perfect_store/components/scores/PerfectStoreConsolidatedTooltip';
export { PerfectStoreDateHeader } from '@/perfect_store/components/scores/PerfectStoreDateHeader';
export { PerfectStoreDateText } from '@/perfect_store/components/scores/PerfectStoreDateText';
export { PerfectStoreStatusIcon } from '@/perfect_store/components/scores/PerfectStoreStatusIcon';
export { PillarScoreCard } from '@/perfect_store/components/pillarScore/PillarScoreCard';
export { PointAchievedFraction } from '@/perfect_store/components/scores/PointAchievedFraction';
export { ScoreBreakdownInfo } from '@/perfect_store/components/scores/ScoreBreakdownInfo';
export { ScoreChipLabel } from '@/perfect_store/components/scores/ScoreChipLabel';
export { ScoreLabel } from '@/perfect_store/components/scores/ScoreLabel';
export { SeeAllButton } from '@/perfect_store/components/scores/SeeAllButton';
export { StrategyCard } from '@/perfect_store/components/strategyCard/StrategyCard';
export { StrategyHint } from '@/perfect_store/components/hints/StrategyHint';
