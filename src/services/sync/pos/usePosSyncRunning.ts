import { create } from 'zustand';

/** Whether a sync of the points of sale is running. */
export const usePosSyncRunning = create<boolean>(() => false);
