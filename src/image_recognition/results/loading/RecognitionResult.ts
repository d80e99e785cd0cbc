import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

export interface RecognitionResult {
  /** Settings of the assortment, which the service calls "mix". */
  config: { canEditMix: boolean; mix: boolean; optionalMix: boolean };
  /** The addresses of the recognised photos. */
  images: string[];
  items: ResultItem[];
}

export const EMPTY_RESULT: RecognitionResult = {
  config: { canEditMix: false, mix: false, optionalMix: false },
  images: [],
  items: [],
};
