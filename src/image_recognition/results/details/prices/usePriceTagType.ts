import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

/** The types of price tags that the host has to choose from. */
export function usePriceTagType() {
  const { priceTagTypeOptions: options } = useSignal(resultScreenConfig);
  return { options, hasPriceTagTypeOptions: options.length > 0 };
}
