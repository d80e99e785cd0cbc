import { useContext } from 'react';
import { useStore } from 'zustand';
import type { StrategyListStore } from '@/perfect_store/strategyList/createStrategyListStore';
import { StrategyListStoreContext } from '@/perfect_store/strategyList/StrategyListStoreProvider';

export function useStrategyListStore<Selected>(
  selector: (store: StrategyListStore) => Selected,
): Selected {
  const store = useContext(StrategyListStoreContext);
  if (!store) throw new Error('Missing StrategyListStoreContext.Provider in tree');
  return useStore(store, selector);
}
