import { createStore } from 'zustand';

/** Whether the Store Hub is there for the user; undefined, until the host has answered, means no. */
export const isStoreHubEnabled = createStore<boolean | undefined>(() => undefined);
