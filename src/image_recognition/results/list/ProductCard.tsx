import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { CardItem } from '@/image_recognition/results/card/CardItem';
import { CardItemExtraInfo } from '@/image_recognition/results/card/CardItemExtraInfo';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

interface ProductCardProps {
  item: ResultItem;
  isEditable: boolean;
  isMassEditing: boolean;
  isSelected: boolean;
  onPress: (item: ResultItem) => void;
  /** The product's share of its group. */
  share?: string;
}

/** A product's card in the list; drawn again only when this product changes. */
export const ProductCard = memo(function ProductCard({
  item,
  isEditable,
  isMassEditing,
  isSelected,
  onPress,
  share,
}: ProductCardProps) {
  const { t } = useTranslation();
  const multiSelectConfig = useMemo(
    () => ({ enabled: isMassEditing, isItemSelected: isSelected }),
    [isMassEditing, isSelected],
  );
  return (
    <CardItem
      item={item}
      isEditable={isEditable}
      multiSelectConfig={multiSelectConfig}
      onPress={onPress}
      extraInfo={
        share && <CardItemExtraInfo text={t(Resources.RI_EDIT_RESULT_SHARE_TEXT)} value={share} />
      }
    />
  );
});
