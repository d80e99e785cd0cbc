import type { StandingRanges } from '@/perfect_store/scores/standingRanges';
import type { RatedScore, StrategyScore } from '@/perfect_store/scores/StrategyScore';
import type { StrategyPillar } from '@/perfect_store/strategyDetails/data/StrategyPillar';

interface StrategyInfo {
  strategyId: number;
  title: string;
  posId: number;
  posName: string;
  employeeId: number;
  employeeName: string;
  consolidationEnabled: boolean;
  standingsRange: StandingRanges;
}

interface LastScoreInfo {
  /** The score's date, exactly as the score engine sends it. */
  date: string;
  score: StrategyScore;
  pillars: StrategyPillar[];
  bonus: boolean;
  source: string;
}

interface ConsolidatedScoreInfo {
  /** The consolidation's heading, such as its period. */
  title: string;
  score: RatedScore;
  pillars: StrategyPillar[];
}

/** A strategy with one employee's daily score. */
export type DailyStrategy = StrategyInfo & LastScoreInfo;

export interface ConsolidatedStrategy extends ConsolidatedScoreInfo {
  id: number;
  posId: number;
}

export interface StrategyDetails {
  strategyInfo: StrategyInfo;
  lastScoreInfo: LastScoreInfo;
  consolidatedScoreInfo?: ConsolidatedScoreInfo;
}
