import type { ResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';

/** Changes these settings on the next tick, and waits for that. */
export const initResultScreenConfig = (changes: Partial<ResultScreenConfig>): Promise<void> =>
  onNextTick(() => resultScreenConfig.set({ ...resultScreenConfig.get(), ...changes }));
