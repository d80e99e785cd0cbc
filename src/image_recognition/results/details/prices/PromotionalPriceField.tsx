import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { PriceItemInput } from '@/image_recognition/results/details/prices/PriceItemInput';
import { PromotionalPriceTooltip } from '@/image_recognition/results/details/prices/PromotionalPriceTooltip';

interface PromotionalPriceFieldProps {
  editable: boolean;
  /** Runs as soon as the input is used. */
  onTapParent: () => void;
}

export function PromotionalPriceField({ editable, onTapParent }: PromotionalPriceFieldProps) {
  const { t } = useTranslation();
  return (
    <PriceItemInput
      name="promotionalPrice"
      label={t(Resources.RI_PROMOTIONAL_PRICE_FIELD_LABEL)}
      readonly={!editable}
      tooltip={<PromotionalPriceTooltip />}
      onTapParent={onTapParent}
    />
  );
}
