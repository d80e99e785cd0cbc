/** The components that draw scores. */
export { BonusScoreArea } from '@/perfect_store/scores/BonusScoreArea';
export { GoalAchieved } from '@/perfect_store/scores/GoalAchieved';
export { LabeledScore } from '@/perfect_store/scores/LabeledScore';
export { PerfectStoreConsolidatedTooltip } from '@/perfect_store/scores/PerfectStoreConsolidatedTooltip';
export { PerfectStoreDateHeader } from '@/perfect_store/scores/PerfectStoreDateHeader';
export { PerfectStoreDateText } from '@/perfect_store/scores/PerfectStoreDateText';
export { PerfectStoreStatusIcon } from '@/perfect_store/scores/PerfectStoreStatusIcon';
export { PillarScoreCard } from '@/perfect_store/pillarPerformance/pillarScore/PillarScoreCard';
export { PointAchievedFraction } from '@/perfect_store/scores/PointAchievedFraction';
export { ScoreBreakdownInfo } from '@/perfect_store/scores/ScoreBreakdownInfo';
export { ScoreChipLabel } from '@/perfect_store/scores/ScoreChipLabel';
export { ScoreLabel } from '@/perfect_store/scores/ScoreLabel';
export { SeeAllButton } from '@/perfect_store/scores/SeeAllButton';
export { StrategyCard } from '@/perfect_store/strategyCard/StrategyCard';
export { StrategyHint } from '@/perfect_store/hints/StrategyHint';
