import type { ConsolidationFormula } from '@/perfect_store/scores/ConsolidationFormula';
import type { RatedScore, ScoreBreakdown } from '@/perfect_store/scores/StrategyScore';

/** A part of a strategy, as it was scored on one day or over a period. */
export interface StrategyPillar {
  id: number;
  label: string;
  /** Whether the pillar is a bonus; known for daily pillars only. */
  bonus?: boolean;
  /** A daily pillar's score has no standing, a consolidated pillar's score no breakdown. */
  score: Omit<RatedScore, 'status'> &
    Partial<Pick<RatedScore, 'status'>> & {
      breakdown?: ScoreBreakdown;
    };
  consolidationFormula?: ConsolidationFormula;
}
