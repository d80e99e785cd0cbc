import { useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { HelpIcon } from '@/image_recognition/results/details/fields/HelpIcon';
import { PriceItemInput } from '@/image_recognition/results/details/fields/PriceItemInput';
import {
  PriceTagTypeSelect,
  type DropdownState,
} from '@/image_recognition/results/details/fields/PriceTagTypeSelect';
import {
  hasRegularPrice,
  isPromotionalPriceShown,
} from '@/image_recognition/results/details/values/isPromotionalPriceShown';
import { PROMOTION_TYPES } from '@/image_recognition/results/details/values/PROMOTION_TYPES';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { VGap } from '@/ui/components/VGap';
import { InfoCircleOutline } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

interface PromotionalPriceProps {
  editable: boolean;
  dropdown: DropdownState;
  /** Runs as soon as the price is used. */
  onTapParent: () => void;
}

/** The promotion on a product's price tag, and what the product costs with it. */
export function PromotionalPrice({ editable, dropdown, onTapParent }: PromotionalPriceProps) {
  const [prices, priceTagType] = useWatch<ResultFormValues, ['prices', 'priceTagType']>({
    name: ['prices', 'priceTagType'],
  });
  if (!hasRegularPrice({ prices })) return null;
  return (
    <View>
      <PromotionalTypeSelect {...dropdown} />
      <VGap medium />
      {isPromotionalPriceShown({ prices, priceTagType }) && (
        <PromotionalPriceField editable={editable} onTapParent={onTapParent} />
      )}
    </View>
  );
}

export function PromotionalTypeSelect(dropdown: DropdownState) {
  const { t } = useTranslation();
  const none = { label: t(Resources.RI_PROMOTIONAL_PRICE_TYPE_FIELD_NOT_SELECTED), value: '' };
  return (
    <PriceTagTypeSelect
      {...dropdown}
      label={t(Resources.RI_PROMOTIONAL_PRICE_TYPE_FIELD_LABEL)}
      options={[none, ...PROMOTION_TYPES.map((type) => ({ label: type, value: type }))]}
    />
  );
}

export function PromotionalPriceField({
  editable,
  onTapParent,
}: Omit<PromotionalPriceProps, 'dropdown'>) {
  const { t } = useTranslation();
  const label = t(Resources.RI_PROMOTIONAL_PRICE_FIELD_LABEL);
  return (
    <PriceItemInput
      name="promotionalPrice"
      label={label}
      readonly={!editable}
      tooltip={
        <HelpIcon label={label} content={t(Resources.RI_PROMOTIONAL_PRICE_TOOLTIP_MESSAGE)}>
          <InfoCircleOutline width={15} height={15} color={Color.BLACK} />
        </HelpIcon>
      }
      onTapParent={onTapParent}
    />
  );
}
