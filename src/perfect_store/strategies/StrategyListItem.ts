import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';

/** A score of a strategy; one strategy can have several. */
export interface StrategyListItem {
  /** The strategy's id. */
  id: number;
  index?: number;
  posId: number;
  posName: string;
  employeeId: number;
  employeeName: string;
  title: string;
  /** The period of the score as the list shows it. */
  period: string;
  scoreDate: string;
  consolidationEnabled: boolean;
  source: string;
  bonus: boolean;
  score: StrategyScore;
}
