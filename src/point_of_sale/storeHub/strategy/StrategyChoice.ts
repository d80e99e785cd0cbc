import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';

export interface StrategyChoice {
  strategies: StoreHubStrategy[];
  /** The chosen strategy's index. */
  selectedStrategy: number;
  /** Runs at each press, also on the chosen one. */
  onSelectedStrategyChange: (index: number) => void;
}
