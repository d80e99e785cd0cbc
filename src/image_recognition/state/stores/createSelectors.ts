import type { StoreApi, UseBoundStore } from 'zustand';

/** For each member a hook that draws the component again when that member changes. */
export type Selectors<Snapshot> = { [Name in keyof Snapshot]: () => Snapshot[Name] };

/** Adds `use` with a hook for each member: `useSomeStore.use.someMember()`. */
export function createSelectors<Snapshot extends object>(
  store: UseBoundStore<StoreApi<Snapshot>>,
): UseBoundStore<StoreApi<Snapshot>> & { use: Selectors<Snapshot> } {
  const names = Object.keys(store.getState()) as (keyof Snapshot)[];
  const use = Object.fromEntries(
    names.map((name) => [name, () => store((snapshot) => snapshot[name])]),
  ) as Selectors<Snapshot>;
  return Object.assign(store, { use });
}
