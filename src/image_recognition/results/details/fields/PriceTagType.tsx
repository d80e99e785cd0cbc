import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import {
  PriceTagTypeSelect,
  type DropdownState,
} from '@/image_recognition/results/details/fields/PriceTagTypeSelect';
import { resultScreenConfig } from '@/image_recognition/state/signals/resultSignals';
import { useSignal } from '@/services/useSignal';

/** Only where the host has types to choose from. */
export function PriceTagType(dropdown: DropdownState) {
  const { t } = useTranslation();
  const { priceTagTypeOptions } = useSignal(resultScreenConfig);
  if (priceTagTypeOptions.length === 0) return null;
  return (
    <PriceTagTypeSelect
      {...dropdown}
      label={t(Resources.RI_PRICE_TYPE_LABEL)}
      options={priceTagTypeOptions}
    />
  );
}
