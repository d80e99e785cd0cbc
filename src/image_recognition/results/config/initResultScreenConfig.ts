import type { ResultScreenConfig } from '@/image_recognition/state/results/ResultScreenConfig';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';

/** Changes the given settings on the next tick; ends when they hold. */
export const initResultScreenConfig = (changes: Partial<ResultScreenConfig>): Promise<void> =>
  onNextTick(() => resultScreenConfig.set({ ...resultScreenConfig.get(), ...changes }));
