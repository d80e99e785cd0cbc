import { createContext, useState, type ReactNode } from 'react';
import { createStrategyListStore } from '@/perfect_store/strategyList/createStrategyListStore';

export const StrategyListStoreContext = createContext<
  ReturnType<typeof createStrategyListStore> | undefined
>(undefined);

/** Each visit to the list has its own filters and order. */
export function StrategyListStoreProvider({ children }: { children: ReactNode }) {
  const [store] = useState(createStrategyListStore);
  return <StrategyListStoreContext value={store}>{children}</StrategyListStoreContext>;
}
