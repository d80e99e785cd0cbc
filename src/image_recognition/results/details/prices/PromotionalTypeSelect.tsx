import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import {
  PriceTagTypeSelect,
  type DropdownState,
} from '@/image_recognition/results/details/prices/PriceTagTypeSelect';
import { itemOptions } from '@/image_recognition/results/details/prices/promotionTypes';

export function PromotionalTypeSelect(dropdown: DropdownState) {
  const { t } = useTranslation();
  return (
    <PriceTagTypeSelect
      {...dropdown}
      label={t(Resources.RI_PROMOTIONAL_PRICE_TYPE_FIELD_LABEL)}
      options={itemOptions}
    />
  );
}
