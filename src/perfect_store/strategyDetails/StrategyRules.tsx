import type { StandingRanges } from '@/perfect_store/scores/standingRanges';
import type { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { ScoreRulesCard } from '@/perfect_store/strategyDetails/score/ScoreRulesCard';

interface StrategyRulesProps {
  ranges: StandingRanges;
  current?: ScoreStatusLabel;
}

export const StrategyRules = ({ ranges, current }: StrategyRulesProps) => (
  <ScoreRulesCard
    bold={current}
    perfectRange={ranges.perfect}
    attentionRange={ranges.warning}
    criticalRange={ranges.critical}
  />
);
