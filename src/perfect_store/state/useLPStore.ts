import { create } from 'zustand';

interface LPStore {
  /**
   * Whether the user sees the scores of all employees; undefined until the first check has ended.
   */
  isQorla?: boolean;
  setIsQorla(isQorla: boolean): void;
}

export const useLPStore = create<LPStore>((set) => ({
  setIsQorla: (isQorla) => set({ isQorla }),
}));
