import type { ConsolidationFormula } from '@/perfect_store/state/scores/ConsolidationFormula';
import type { RatedScore, ScoreBreakdown } from '@/perfect_store/state/scores/StrategyScore';

/** A part of a strategy, as it was scored on one day or over a period. */
export interface StrategyPillar {
  id: number;
  label: string;
  /** Daily pillars only. */
  bonus?: boolean;
  /** Of a daily pillar without standing, of a consolidated one without breakdown. */
  score: Omit<RatedScore, 'status'> &
    Partial<Pick<RatedScore, 'status'>> & {
      breakdown?: ScoreBreakdown;
    };
  consolidationFormula?: ConsolidationFormula;
}
