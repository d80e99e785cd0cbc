import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { HelpIcon } from '@/image_recognition/results/details/inputs/HelpIcon';
import { InfoCircleOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

export function PromotionalPriceTooltip() {
  const { t } = useTranslation();
  return (
    <HelpIcon
      label={t(Resources.RI_PROMOTIONAL_PRICE_FIELD_LABEL)}
      content={t(Resources.RI_PROMOTIONAL_PRICE_TOOLTIP_MESSAGE)}
    >
      <InfoCircleOutline width={15} height={15} color={Color.BLACK} />
    </HelpIcon>
  );
}
