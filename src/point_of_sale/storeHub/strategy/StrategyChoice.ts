import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';

export interface StrategyChoice {
  strategies: StoreHubStrategy[];
  /** The chosen strategy's index. */
  selectedStrategy: number;
  /** Runs at each press, also when the pressed strategy is chosen already. */
  onSelectedStrategyChange: (index: number) => void;
}
