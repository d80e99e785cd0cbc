import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import {
  PriceTagTypeSelect,
  type DropdownState,
} from '@/image_recognition/results/details/prices/PriceTagTypeSelect';
import { usePriceTagType } from '@/image_recognition/results/details/prices/usePriceTagType';

export function PriceTagType(dropdown: DropdownState) {
  const { t } = useTranslation();
  const { options, hasPriceTagTypeOptions } = usePriceTagType();
  if (!hasPriceTagTypeOptions) return null;
  return (
    <PriceTagTypeSelect {...dropdown} label={t(Resources.RI_PRICE_TYPE_LABEL)} options={options} />
  );
}
