import { createSignal } from '@/services/createSignal';

/** Whether a sync of the points of sale is running. */
export const isPosSyncRunning = createSignal(false);
