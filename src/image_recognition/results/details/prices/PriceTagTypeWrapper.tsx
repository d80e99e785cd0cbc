import { PriceTagType } from '@/image_recognition/results/details/prices/PriceTagType';
import type { DropdownState } from '@/image_recognition/results/details/prices/PriceTagTypeSelect';
import { PromotionalPrice } from '@/image_recognition/results/details/prices/PromotionalPrice';
import type { ResultFormFields } from '@/image_recognition/state/enums/results';

interface PriceTagTypeWrapperProps {
  priceTag: DropdownState;
  isVisible: (field: ResultFormFields) => boolean;
  isEditable: (field: ResultFormFields) => boolean;
  closeAllDropdowns: () => void;
}

/**
 * Asks for the promotion if the result has promotional prices, otherwise for the type of price tag.
 */
export function PriceTagTypeWrapper({
  priceTag,
  isVisible,
  isEditable,
  closeAllDropdowns,
}: PriceTagTypeWrapperProps) {
  if (isVisible('promotionalPrice')) {
    return (
      <PromotionalPrice
        editable={isEditable('promotionalPrice')}
        dropdown={priceTag}
        onTapParent={closeAllDropdowns}
      />
    );
  }
  return isVisible('priceTagType') ? <PriceTagType {...priceTag} /> : null;
}
