import { ScoreRulesCard } from '@/perfect_store/components/strategyScore/ScoreRulesCard';
import type { StandingRanges } from '@/perfect_store/state/scores/standingRanges';
import type { ScoreStatusLabel } from '@/perfect_store/state/standings/ScoreStatusLabel';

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
