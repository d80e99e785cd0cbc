import { createSignal } from '@/services/createSignal';

/** Whether the Store Hub is there for the user; undefined, until the host has answered, means no. */
export const isStoreHubEnabled = createSignal<boolean | undefined>(undefined);
