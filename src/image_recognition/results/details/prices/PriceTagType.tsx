import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import {
  PriceTagTypeSelect,
  type DropdownState,
} from '@/image_recognition/results/details/prices/PriceTagTypeSelect';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

/** The types of price tags that the host has configured. */
function usePriceTagType() {
  const { priceTagTypeOptions: options } = useSignal(resultScreenConfig);
  return { options, hasPriceTagTypeOptions: options.length > 0 };
}

export function PriceTagType(dropdown: DropdownState) {
  const { t } = useTranslation();
  const { options, hasPriceTagTypeOptions } = usePriceTagType();
  if (!hasPriceTagTypeOptions) return null;
  return (
    <PriceTagTypeSelect {...dropdown} label={t(Resources.RI_PRICE_TYPE_LABEL)} options={options} />
  );
}
