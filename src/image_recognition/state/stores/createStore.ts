import { enableMapSet, Immer, type Draft } from 'immer';
import { create, type StoreApi, type UseBoundStore } from 'zustand';
import { shallow } from 'zustand/shallow';
import { createSelectors, type Selectors } from '@/image_recognition/state/stores/createSelectors';

enableMapSet();
// Callers may go on changing the records that they have handed in, so nothing is frozen.
const { produce } = new Immer({ autoFreeze: false });

export interface Update<Snapshot> {
  /** Merges the members, or lets the function change a working copy in place. */
  (change: Partial<Snapshot> | ((draft: Snapshot) => void), replace?: false): void;
  (snapshot: Snapshot, replace: true): void;
}

type ReadOnlyStore<Snapshot> = Omit<StoreApi<Snapshot>, 'setState'>;

export type Store<Snapshot> = UseBoundStore<ReadOnlyStore<Snapshot>> & {
  setState: Update<Snapshot>;
  use: Selectors<Snapshot>;
};

type Initializer<Snapshot, Result = Snapshot> = (
  update: Update<Snapshot>,
  read: () => Snapshot,
  store: ReadOnlyStore<Snapshot>,
) => Result;

/** Makes a store's actions from the operations on its snapshot. */
export type CreateActions<Data, Actions> = Initializer<Data & Actions, Actions>;

/** A store whose snapshot holds its data and its actions side by side. */
export function createStore<Snapshot extends object>(
  initialize: Initializer<Snapshot>,
): Store<Snapshot> {
  const store = create<Snapshot>((set, read, api) => {
    const update: Update<Snapshot> = (change, replace = false) => {
      const current = read();
      const next = getNext(current, change, replace);
      if (!shallow(current, next)) set(next, true);
    };
    api.setState = update as typeof api.setState;
    return initialize(update, read, api);
  });
  return createSelectors(store) as unknown as Store<Snapshot>;
}

function getNext<Snapshot extends object>(
  current: Snapshot,
  change: Partial<Snapshot> | ((draft: Snapshot) => void),
  replace: boolean,
): Snapshot {
  if (typeof change === 'function') {
    return produce(current, (draft: Draft<Snapshot>) => {
      change(draft as Snapshot);
    });
  }
  return replace ? (change as Snapshot) : { ...current, ...change };
}
