import { create } from 'zustand';

interface LPStore {
  /** Unset until the first check completes. */
  isQorla?: boolean;
  setIsQorla(isQorla: boolean): void;
}

export const useLPStore = create<LPStore>((set) => ({
  setIsQorla: (isQorla) => set({ isQorla }),
}));
