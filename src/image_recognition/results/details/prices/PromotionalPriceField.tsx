import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { PriceItemInput } from '@/image_recognition/results/details/prices/PriceItemInput';
import { PromotionalPriceTooltip } from '@/image_recognition/results/details/prices/PromotionalPriceTooltip';

interface PromotionalPriceFieldProps {
  editable: boolean;
  /** Called when the promoter uses the input. */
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
