import type { HintDto } from '@/perfect_store/api/records/ScoreListDto';
import type { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';

export interface ScoreStatus {
  /** Empty when the standing is unknown. */
  color: string;
  /** A translation key; absent for a standing of no known kind. */
  label?: ScoreStatusLabel;
  /** The client's own name of the standing; may be empty. */
  labelMobile: string;
}

export interface ScoreBreakdown {
  baseScore: string;
  /** The colour of the standing without the bonus. */
  baseScoreStatusColor?: string;
  bonusScore: string;
  hasScoredBonus: boolean;
}

/** A score whose points are texts, ready to be shown. */
export interface RatedScore {
  status: ScoreStatus;
  /** The points achieved, with those of the bonus when the strategy has one. */
  top: string;
  /** The most points there are. */
  bottom: string;
  percent: number;
}

export interface StrategyScore extends RatedScore {
  hints?: HintDto[];
  breakdown: ScoreBreakdown;
}
