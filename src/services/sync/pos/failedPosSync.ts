import { createSignal } from '@/services/createSignal';

/** The id of the sync of the points of sale that failed last. */
export const failedPosSync = createSignal<string | undefined>(undefined);
