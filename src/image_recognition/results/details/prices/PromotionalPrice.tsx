import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import {
  hasRegularPrice,
  isPromotionalPriceShown,
} from '@/image_recognition/results/details/prices/isPromotionalPriceShown';
import type { DropdownState } from '@/image_recognition/results/details/prices/PriceTagTypeSelect';
import { PromotionalPriceField } from '@/image_recognition/results/details/prices/PromotionalPriceField';
import { PromotionalTypeSelect } from '@/image_recognition/results/details/prices/PromotionalTypeSelect';
import type { ResultFormValues } from '@/image_recognition/results/details/values/ResultFormValues';
import { VGap } from '@/ui/components/VGap';

interface PromotionalPriceProps {
  editable: boolean;
  dropdown: DropdownState;
  /** Called when the promoter uses the price's input. */
  onTapParent: () => void;
}

/** Asks for the promotion and for the price that the product has with it. */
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
