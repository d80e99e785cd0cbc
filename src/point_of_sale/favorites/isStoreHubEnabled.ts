import { createSignal } from '@/services/createSignal';

/** Whether the user has the Store Hub; undefined, which counts as no, until the host answers. */
export const isStoreHubEnabled = createSignal<boolean | undefined>(undefined);
