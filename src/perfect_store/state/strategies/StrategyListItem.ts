import type { StrategyScore } from '@/perfect_store/state/scores/StrategyScore';

/** A score of a strategy; one strategy can have several. */
export interface StrategyListItem {
  /** The strategy's. */
  id: number;
  index?: number;
  posId: number;
  posName: string;
  employeeId: number;
  employeeName: string;
  title: string;
  /** Ready to be shown. */
  period: string;
  scoreDate: string;
  consolidationEnabled: boolean;
  source: string;
  bonus: boolean;
  score: StrategyScore;
}
